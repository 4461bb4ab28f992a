import { provideLaterTexts, translate } from '@korvane/translations';
import { Logger, Toast, useAbortableEffect } from '@korvane/utils';
import { type ComponentType, startTransition, useState } from 'react';
import { fetchLater } from './fetch-ahead';
import { isOutdated } from './is-outdated';
import { type LazySource, makeLazySource } from './lazy-source';
import { openNewReleaseQuietly } from './new-release';

const RETRY_DELAY_MS = 10_000;

interface Options<Props extends object> {
  /** Shown until the component is loaded. */
  Substitute?: ComponentType<Props>;
  provideTexts?: () => Promise<void>;
}

/**
 * For components that a screen doesn't need at first: sheets, menus, sections further down. The
 * code is fetched after the screen has opened, or when the component is first drawn.
 */
export const makeLazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { provideTexts = provideLaterTexts, Substitute = () => null }: Options<Props> = {},
) => {
  const source = makeLazySource(load, provideTexts);
  fetchLater(source.prefetch);
  return Object.assign(
    (props: Props) => <Later ownProps={props} source={source} Substitute={Substitute} />,
    { prefetch: source.prefetch },
  );
};

interface LaterProps<Props extends object> {
  source: LazySource<Props>;
  ownProps: Props;
  Substitute: ComponentType<Props>;
}

const Later = <Props extends object>({ source, ownProps, Substitute }: LaterProps<Props>) => {
  const [Component, setComponent] = useState(() => source.Component);
  const isMissing = !Component;

  useAbortableEffect(
    (signal) => {
      if (!isMissing) return;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const begin = () => {
        source.fetch().then(
          () => startTransition(() => setComponent(() => source.Component)),
          async (error) => {
            Logger.error(error);
            const isGone = await isOutdated();
            if (signal.aborted || (isGone && openNewReleaseQuietly())) return;
            Toast.error({ text: translate(isGone ? 'shared:new_release' : 'errors:offline') });
            if (!isGone) timer = setTimeout(begin, RETRY_DELAY_MS);
          },
        );
      };
      begin();
      return () => clearTimeout(timer);
    },
    [isMissing, source],
  );

  return Component ? <Component {...ownProps} /> : <Substitute {...ownProps} />;
};
