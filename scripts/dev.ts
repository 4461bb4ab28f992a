import { provideEditorPage } from './editor-page.ts';
import { EXPO_SETTINGS } from './export-app.ts';
import { requireFreePort, requireKorvanePort } from './ports.ts';
import { ended, quit, startNode, tool } from './processes.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { port, root } from './settings.ts';

const EXPO_PORT = 8081;

await requireKorvanePort(port(), 'npm run dev');
await requireFreePort(EXPO_PORT, 'the development server needs it, so end what is using it.');

await provideEditorPage();
const openedHost = await findOpenedHost();
// Restarts after each edit in these folders.
const sandbox = startNode(
  [
    '--watch',
    '--watch-preserve-output',
    '--watch-path=apps/sandbox/src',
    '--watch-path=libs/gql/schema',
    'apps/sandbox/src/main.ts',
  ],
  { env: { SANDBOX_DEV_ORIGIN: `http://localhost:${EXPO_PORT}` } },
);
if (openedHost) {
  console.log(
    `A phone in your network can scan the code below. Other devices there can reach this development
server, too, and with it the source code.`,
  );
}
const expo = startNode(
  [tool('expo', 'expo'), 'start', openedHost ? '--lan' : '--localhost', '--port', `${EXPO_PORT}`],
  {
    folder: `${root}/apps/mobile`,
    env: {
      ...EXPO_SETTINGS,
      // A phone can't reach a server that only listens on this machine.
      EXPO_NO_QR_CODE: openedHost ? '0' : '1',
      REACT_NATIVE_PACKAGER_HOSTNAME: openedHost,
      EXPO_PUBLIC_SANDBOX_ORIGIN: sandboxOrigin(openedHost),
    },
  },
);

// When one of the two ends, the other one is stopped, so that its port is free again.
await quit(await Promise.race([ended(sandbox), ended(expo)]));
