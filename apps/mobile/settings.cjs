const { existsSync } = require('node:fs');
const { join } = require('node:path');

// Expo reads this wherever it builds, also when Gradle or Xcode have called it and no command of
// ours. A name that is set already is never replaced: the real environment wins over .env.local, and
// that wins over .env.
for (const file of ['.env.local', '.env']) {
  const path = join(__dirname, '../..', file);
  if (existsSync(path)) process.loadEnvFile(path);
}
