/** The level that a script comes with, by its file or its class. */
export const levelOf = (script: string) => /(?:[Ll]evel_?|game)(\d+_)(?:Lv)?(\d+)(?:\.ts)?$/.exec(script)?.slice(1).join('');
