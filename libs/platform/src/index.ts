export { APP_VERSION } from './app-version';
export { keyValueStorage } from './key-value-storage';
export { LOCAL_ORIGIN } from './local-origin';
export { secureStorage } from './secure-storage';
