import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseEnv } from 'node:util';
import '../apps/mobile/settings.cjs';

export const root = dirname(import.meta.dirname);

/** For files that can be created again. */
export const cache = join(root, '.cache');

export function port(): number {
  return Number(process.env.PORT || 4000);
}

/** The settings that are written into the application when it is built. */
export function publicSettings(): Record<string, string> {
  const names = Object.keys(process.env).filter((name) => name.startsWith('EXPO_PUBLIC_'));
  return Object.fromEntries(names.sort().map((name) => [name, process.env[name] ?? '']));
}

/** The public settings without those of `.env.local`. */
export function defaultSettings(): Record<string, string | undefined> {
  const unset = Object.keys(publicSettings()).map((name) => [name, '']);
  return { ...Object.fromEntries(unset), ...parseEnv(readFileSync(join(root, '.env'), 'utf8')) };
}
