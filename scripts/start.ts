import { requireFreePort } from './ports.ts';
import { ended, startNode } from './processes.ts';
import { port } from './settings.ts';
import { provideWebBundle } from './web-bundle.ts';

await requireFreePort(port(), `choose another one: PORT=${port() + 1} npm start`);
const web = await provideWebBundle(() => {
  console.log('Building the web application, which takes a minute after a change …');
});
const sandbox = startNode(['apps/sandbox/src/main.ts'], { env: { SANDBOX_WEB: web } });
process.exitCode = await ended(sandbox);
