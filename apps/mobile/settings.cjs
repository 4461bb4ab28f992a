const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

// Expo loads this for every build, also for those that Gradle or Xcode have started. Variables that
// are set already aren't replaced: the environment has priority over .env.local, and that over
// .env. `process.loadEnvFile` can't be used, because Expo replaces the object `process.env` for
// native builds, and Node would fill the former one.
for (const file of ['.env.local', '.env']) {
  const path = join(__dirname, '../..', file);
  const settings = existsSync(path) ? parseEnv(readFileSync(path, 'utf8')) : {};
  for (const [name, value] of Object.entries(settings)) process.env[name] ??= value;
}
