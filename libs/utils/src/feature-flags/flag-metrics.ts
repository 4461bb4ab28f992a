import type { FlagClientConfig } from './flag-client';

/** Screens read several flags when they open; one request is enough for all of them. */
const SEND_DELAY_MS = 10_000;

interface Counts {
  yes: number;
  no: number;
  /** By the name of the variant. */
  variants: Record<string, number>;
}

/** Tells the service how often each flag was read, and with which result. */
export const createFlagMetrics = ({ appName, clientKey, url }: FlagClientConfig) => {
  let toggles: Record<string, Counts> = {};
  let start: Date | undefined;

  const send = () => {
    const bucket = { start, stop: new Date(), toggles };
    start = undefined;
    toggles = {};
    fetch(`${url.replace(/\/$/, '')}/client/metrics`, {
      method: 'POST',
      headers: { authorization: clientKey, 'content-type': 'application/json' },
      body: JSON.stringify({ appName, instanceId: 'browser', bucket }),
    }).catch(() => {
      // A lost report doesn't matter: the numbers only show which flags are still in use.
    });
  };

  return (name: string, isEnabled: boolean, variant?: string) => {
    toggles[name] ??= { yes: 0, no: 0, variants: {} };
    const counts = toggles[name];
    counts[isEnabled ? 'yes' : 'no'] += 1;
    if (variant) counts.variants[variant] = (counts.variants[variant] ?? 0) + 1;
    if (start) return;
    start = new Date();
    setTimeout(send, SEND_DELAY_MS);
  };
};
