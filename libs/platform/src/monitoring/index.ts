export { monitoring } from './client';
