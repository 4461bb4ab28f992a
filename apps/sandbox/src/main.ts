import { SEED_PASSWORD, seedAccounts } from './seed/accounts.ts';
import { REPOSITORY, startSandbox } from './server.ts';

const { PORT, SANDBOX_DATA, SANDBOX_DEV_ORIGIN, SANDBOX_MEMORY, SANDBOX_WEB } = process.env;
const port = Number(PORT || 4000);

try {
  const sandbox = await startSandbox({
    dataFolder: SANDBOX_MEMORY === '1' ? undefined : SANDBOX_DATA || `${REPOSITORY}.data`,
    developmentOrigin: SANDBOX_DEV_ORIGIN || undefined,
    port,
    webFolder: SANDBOX_WEB || undefined,
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, async () => {
      await sandbox.close();
      process.exit(0);
    });
  }
  console.log(
    `Korvane is ready at ${sandbox.url}\n\n${describeAccounts()}\n\nMail waits at ${sandbox.url}/sandbox/mail`,
  );
} catch (error) {
  console.error(explain(error));
  process.exit(1);
}

function describeAccounts(): string {
  const width = Math.max(...seedAccounts.map(({ email }) => email.length));
  const lines = seedAccounts.map(({ email, purpose }) => `  ${email.padEnd(width)}  ${purpose}`);
  return [`Sign in with the password ${SEED_PASSWORD} as`, ...lines].join('\n');
}

function explain(error: unknown): unknown {
  const { code } = error as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE') {
    return `Port ${port} is busy. Choose another one, for example PORT=${port + 1} npm start.`;
  }
  return code === 'ERR_SOCKET_BAD_PORT' ? `PORT=${PORT} is no port number.` : error;
}
