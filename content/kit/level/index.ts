export * from './acts';
export * from './level';
export * from './level14';
export * from './road';
export * from './things';
export * from './touches';
