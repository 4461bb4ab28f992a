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

/** Its code and its texts come in a quiet moment, or when they are first needed. */
export const makeLazySource = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  provideTexts: () => Promise<void>,
) => {
  const source: LazySource<Props> = {
    async fetch() {
      if (source.Component) return;
      // What asks for it is still being drawn, and a browser takes a while to ask for each script.
      await sleep(0);
      const [component] = await Promise.all([load(), provideTexts()]);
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
