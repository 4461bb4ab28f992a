import { playEngine } from './engine.ts';
import type { Host } from './host.ts';
import { playModules } from './modules/index.ts';
import { playRenderer } from './renderer.ts';

/**
 * Makes the bare JavaScript realm in which it runs look like that of a phone, as the application
 * finds it when it starts.
 */
const playDevice = (host: Host) => {
  playEngine(host);
  playModules(host);
  return playRenderer(host);
};

export type Device = ReturnType<typeof playDevice>;
