import { EXPO_SETTINGS } from './export-app.ts';
import { requireFreePort } from './ports.ts';
import { ended, quit, startNode, tool } from './processes.ts';
import { port, root } from './settings.ts';

const EXPO_PORT = 8081;

await requireFreePort(port(), `choose another one: PORT=${port() + 1} npm run dev`);
await requireFreePort(EXPO_PORT, 'the development server needs it, so end what is using it.');

const sandbox = startNode(['apps/sandbox/src/main.ts'], {
  env: { SANDBOX_DEV_ORIGIN: `http://localhost:${EXPO_PORT}` },
});
const expo = startNode([tool('expo', 'expo'), 'start', '--localhost', '--port', `${EXPO_PORT}`], {
  folder: `${root}/apps/mobile`,
  env: {
    ...EXPO_SETTINGS,
    // The sandbox answers this machine only, so a phone has nothing to scan.
    EXPO_NO_QR_CODE: '1',
    EXPO_PUBLIC_GRAPHQL_URL: process.env.EXPO_PUBLIC_GRAPHQL_URL || `http://localhost:${port()}`,
    EXPO_PUBLIC_WS_QUOTES_URL:
      process.env.EXPO_PUBLIC_WS_QUOTES_URL || `ws://localhost:${port()}/quotes/ws`,
  },
});

// One without the other is of no use, and would keep its port.
await quit(await Promise.race([ended(sandbox), ended(expo)]));
