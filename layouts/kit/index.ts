export * from './engine';
export * from './pieces';
