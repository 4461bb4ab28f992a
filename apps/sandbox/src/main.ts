import { enableCompileCache } from 'node:module';
import { fileURLToPath } from 'node:url';

// Caches compiled modules, because compiling takes most of the start. Only modules that are
// imported after this call are cached.
enableCompileCache(fileURLToPath(new URL('../../../.cache/sandbox', import.meta.url)));
await import('./program.ts');
