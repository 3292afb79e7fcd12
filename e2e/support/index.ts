export * from './cards';
export * from './failures';
export * from './guest';
export * from './openPage';
export * from './pullDown';
export * from './readQrCode';
export * from './storeOf';
export * from './webPage';
