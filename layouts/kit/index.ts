export * from './awards';
export * from './dropdown';
export * from './engine';
export * from './motion';
export * from './pieces';
