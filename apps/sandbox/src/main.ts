import { enableCompileCache } from 'node:module';
import { fileURLToPath } from 'node:url';

// Most of a start went into compiling the same files again. It keeps only what is loaded after it.
enableCompileCache(fileURLToPath(new URL('../../../.cache/sandbox', import.meta.url)));
await import('./program.ts');
