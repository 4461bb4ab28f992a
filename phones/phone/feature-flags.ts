import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const PACKAGE = fileURLToPath(import.meta.resolve('react-native/package.json'));
const FILE = join(dirname(PACKAGE), 'src/private/featureflags/ReactNativeFeatureFlags.js');
const FLAG = /createNativeFlagGetter\('(\w+)', (\w+)\)/g;

/** React Native's feature flags with their default values, read from its source code. */
export const featureFlags: Record<string, unknown> = Object.fromEntries(
  Array.from(readFileSync(FILE, 'utf8').matchAll(FLAG), ([, name, value]) => [
    name,
    JSON.parse(value ?? 'null'),
  ]),
);
