export * from './awards';
export * from './engine';
export * from './motion';
export * from './pieces';
