import { sleep } from '@korvane/utils';
import type { ComponentType } from 'react';

/** Loads a component that isn't part of the first scripts. */
export interface LazySource<Props extends object> {
  /** Set once it is loaded. */
  Component?: ComponentType<Props>;
  fetch: () => Promise<void>;
  /** Resolves to false if that fails. The component is then fetched again when it is drawn. */
  prefetch: () => Promise<boolean>;
}

/**
 * One retry, because a request may fail for a moment only. After a failed preload, Chrome also
 * fails the first request without asking the server.
 */
const RETRY_DELAY_MS = 500;

export const makeLazySource = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  provideTexts: () => Promise<void>,
) => {
  const loadAll = () => Promise.all([load(), provideTexts()]);
  const source: LazySource<Props> = {
    async fetch() {
      if (source.Component) return;
      // Draw the caller first, because starting the requests takes the browser a while.
      await sleep(0);
      const [component] = await loadAll().catch(() => sleep(RETRY_DELAY_MS).then(loadAll));
      source.Component = component;
    },
    prefetch: () =>
      source.fetch().then(
        () => true,
        () => false,
      ),
  };
  return source;
};
