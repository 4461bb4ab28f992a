export { EventEmitter } from './event-emitter';
export { Logger } from './logger';
