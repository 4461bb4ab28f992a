import type { OpenPlaid } from './open-plaid';

/** What Plaid's script adds to the page. */
interface Plaid {
  create(options: {
    token: string;
    onSuccess: (publicToken: string | null) => void;
    onExit: () => void;
  }): { open(): void; exit(options: { force: boolean }): void; destroy(): void };
}

/** Undefined if the application contains no code of Plaid. */
export const openPlaid: OpenPlaid | undefined = async ({ linkToken, script, signal }) => {
  const plaid = findPlaid() ?? (await loadPlaid(script));
  if (signal.aborted) return;
  return new Promise((resolve) => {
    const end = (publicToken: string | null) => {
      resolve(publicToken ?? undefined);
      // Plaid still uses the link until this function returns.
      queueMicrotask(() => link.destroy());
    };
    const link = plaid.create({ token: linkToken, onSuccess: end, onExit: () => end(null) });
    signal.addEventListener('abort', () => link.exit({ force: true }));
    link.open();
  });
};

const findPlaid = () => (window as { Plaid?: Plaid }).Plaid;

const loadPlaid = async (address: string) => {
  const script = document.createElement('script');
  script.src = address;
  await new Promise((resolve) => {
    script.onload = resolve;
    script.onerror = resolve;
    document.head.append(script);
  });
  const plaid = findPlaid();
  if (plaid) return plaid;
  script.remove();
  throw new Error('The script of Plaid could not be loaded.');
};
