import { BadSetting } from './http/listen.ts';
import { SEED_PASSWORD, seedAccounts } from './seed/accounts.ts';
import { communityAccounts } from './seed/community.ts';
import { REPOSITORY, startSandbox } from './server.ts';
import { UnusableData } from './state/folder.ts';

const { PORT, SANDBOX_DATA, SANDBOX_DEV_ORIGIN, SANDBOX_HOST, SANDBOX_MEMORY, SANDBOX_WEB } =
  process.env;
const port = Number(PORT || 4000);
const dataFolder = SANDBOX_DATA || `${REPOSITORY}.data`;

try {
  const sandbox = await startSandbox({
    dataFolder: SANDBOX_MEMORY === '1' ? undefined : dataFolder,
    developmentOrigin: SANDBOX_DEV_ORIGIN || undefined,
    openedHost: SANDBOX_HOST || undefined,
    port,
    webFolder: SANDBOX_WEB || undefined,
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, async () => {
      await sandbox.close();
      process.exit(0);
    });
  }
  const parts = [
    `Korvane is ready at ${sandbox.url}`,
    ...(SANDBOX_HOST ? [describeOpening(sandbox.opened)] : []),
    describeAccounts(),
    describePages(sandbox.url),
  ];
  console.log(parts.join('\n\n'));
} catch (error) {
  console.error(explain(error));
  process.exit(1);
}

function describeOpening(addresses: string[]): string {
  return `Phones in your network can open it at ${addresses.join(' or ') || 'no address: there is no network'}
Careful: so can all others in that network. They can sign in with the accounts below, and read the
traffic, because it isn't encrypted. Empty SANDBOX_HOST when you no longer need it.`;
}

function describeAccounts(): string {
  const accounts = [...seedAccounts, ...communityAccounts].flatMap(({ email, purpose }) =>
    purpose ? [[email, purpose] as const] : [],
  );
  return writeList(`Sign in with the password ${SEED_PASSWORD} as`, accounts);
}

function describePages(url: string): string {
  return writeList('Pages for trying it out', [
    [`${url}/sandbox/community`, 'lets other members do something, so that you get notices'],
    [`${url}/sandbox/connections`, 'test data for connecting wallets and exchanges'],
    [`${url}/sandbox/statements`, 'files to import'],
    [`${url}/sandbox/mail`, 'the mails, which are never really sent'],
    [`${url}/sandbox/flags`, 'the feature flags'],
    [`${url}/sandbox/events`, 'the usage events of the application'],
    [`${url}/graphql`, 'the API'],
  ]);
}

function writeList(title: string, rows: readonly (readonly [name: string, use: string])[]): string {
  const width = Math.max(...rows.map(([name]) => name.length));
  return [title, ...rows.map(([name, use]) => `  ${name.padEnd(width)}  ${use}`)].join('\n');
}

function explain(error: unknown): unknown {
  if (error instanceof BadSetting) {
    return `SANDBOX_HOST is invalid: ${error.message}`;
  }
  if (error instanceof UnusableData) {
    return `The saved data in ${dataFolder} ${error.message}, or choose another folder: SANDBOX_DATA=FOLDER npm start`;
  }
  const { code } = error as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE') {
    return `Port ${port} is busy. If Korvane is open there already, go on at http://localhost:${port}. If not, choose another port, for example PORT=${port + 1} npm start.`;
  }
  return code === 'ERR_SOCKET_BAD_PORT' ? `PORT=${PORT} is no port number.` : error;
}
