import { sleep } from '@korvane/utils';
import type { ComponentType } from 'react';
import { fetchLater } from './fetch-ahead';

/** Where a component comes from that isn't part of the first scripts. */
export interface LazySource<Props extends object> {
  /** Once it is here. */
  Component?: ComponentType<Props>;
  fetch: () => Promise<void>;
  /** Tells whether it is here. What fails is fetched again when it is drawn. */
  prefetch: () => Promise<boolean>;
}

/**
 * A line may drop a script and bring it a moment later. Chrome doesn't even ask for one whose preload
 * has failed, but for the second time.
 */
const RETRY_DELAY = 500;

/** Its code and its texts come in a quiet moment, or when they are first needed. */
export const makeLazySource = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  provideTexts: () => Promise<void>,
) => {
  const loadAll = () => Promise.all([load(), provideTexts()]);
  const source: LazySource<Props> = {
    async fetch() {
      if (source.Component) return;
      // What asks for it is still being drawn, and a browser takes a while to ask for each script.
      await sleep(0);
      const [component] = await loadAll().catch(() => sleep(RETRY_DELAY).then(loadAll));
      source.Component = component;
    },
    prefetch: () =>
      source.fetch().then(
        () => true,
        () => false,
      ),
  };
  fetchLater(source.prefetch);
  return source;
};
