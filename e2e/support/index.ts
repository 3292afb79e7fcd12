export * from './guest';
export * from './openPage';
export * from './pullDown';
export * from './storeOf';
export * from './webPage';
