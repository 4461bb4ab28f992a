import { simulateEngine } from './engine.ts';
import type { Host } from './host.ts';
import { simulateModules } from './modules/index.ts';
import { simulateRenderer } from './renderer.ts';

/**
 * Adds to the JavaScript realm in which it runs what the application expects on a phone.
 * `phone/index.ts` loads this module by its path.
 */
export const simulateDevice = (host: Host) => {
  simulateEngine(host);
  simulateModules(host);
  return simulateRenderer(host);
};

export type Device = ReturnType<typeof simulateDevice>;
