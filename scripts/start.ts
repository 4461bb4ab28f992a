import { requireKorvanePort } from './ports.ts';
import { ended, startNode } from './processes.ts';
import { port } from './settings.ts';
import { provideWebBundle } from './web-bundle.ts';

await requireKorvanePort(port(), 'npm start');
const web = await provideWebBundle(() => {
  console.log('Building the web application, which takes a minute after a change …');
});
const sandbox = startNode(['apps/sandbox/src/main.ts'], { env: { SANDBOX_WEB: web } });
process.exitCode = await ended(sandbox);
