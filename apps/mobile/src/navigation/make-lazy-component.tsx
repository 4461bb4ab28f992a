import { provideLaterTexts, translate } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { type ComponentType, useEffect, useState } from 'react';
import { fetchLater } from './fetch-ahead';
import { isOutdated } from './is-outdated';
import { openNewReleaseQuietly } from './new-release';

/** A connection that is gone may be back by then. */
const RETRY_DELAY = 10_000;

interface Options<Props extends object> {
  /** Holds its place until it is here. */
  Substitute?: ComponentType<Props>;
  provideTexts?: () => Promise<void>;
}

interface Source<Props extends object> {
  Component?: ComponentType<Props>;
  Substitute: ComponentType<Props>;
  fetch: () => Promise<void>;
}

/**
 * For what a screen can do without at first: sheets, menus, what lies further down. Its code comes in
 * a quiet moment after the screen, or when it is first drawn.
 */
export const makeLazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { provideTexts = provideLaterTexts, Substitute = () => null }: Options<Props> = {},
) => {
  const source: Source<Props> = {
    Substitute,
    async fetch() {
      if (source.Component) return;
      const [component] = await Promise.all([load(), provideTexts()]);
      source.Component = component;
    },
  };
  /** Tells whether it is here. What fails is fetched again when it is drawn. */
  const prefetch = () =>
    source.fetch().then(
      () => true,
      () => false,
    );
  fetchLater(prefetch);
  return Object.assign((props: Props) => <Later ownProps={props} source={source} />, { prefetch });
};

type LaterProps<Props extends object> = { source: Source<Props>; ownProps: Props };

const Later = <Props extends object>({ source, ownProps }: LaterProps<Props>) => {
  const [Component, setComponent] = useState(() => source.Component);
  const isMissing = !Component;

  useEffect(() => {
    if (!isMissing) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const begin = () => {
      source.fetch().then(
        () => setComponent(() => source.Component),
        async (error) => {
          Logger.error(error);
          const isGone = await isOutdated();
          if (!isWanted || (isGone && openNewReleaseQuietly())) return;
          Toast.error({ text: translate(isGone ? 'shared:new_release' : 'errors:offline') });
          if (!isGone) timer = setTimeout(begin, RETRY_DELAY);
        },
      );
    };
    begin();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isMissing, source]);

  return Component ? <Component {...ownProps} /> : <source.Substitute {...ownProps} />;
};
