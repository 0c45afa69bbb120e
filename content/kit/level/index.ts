export * from './acts';
export * from './level';
export * from './road';
export * from './things';
export * from './touches';
