const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

// Expo reads this wherever it builds, also when Gradle or Xcode have called it and no command of
// ours. A name that is set already is never replaced: the real environment wins over .env.local, and
// that wins over .env. For native builds Expo puts another object in the place of `process.env`, which
// `process.loadEnvFile` would miss.
for (const file of ['.env.local', '.env']) {
  const path = join(__dirname, '../..', file);
  const settings = existsSync(path) ? parseEnv(readFileSync(path, 'utf8')) : {};
  for (const [name, value] of Object.entries(settings)) process.env[name] ??= value;
}
