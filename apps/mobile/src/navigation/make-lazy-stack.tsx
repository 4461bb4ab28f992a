import { provideLaterTexts, useTranslation } from '@korvane/translations';
import { RStyleSheet, Spinner } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { loadAnew } from './browser';
import { ErrorFallback } from './ErrorFallback';
import { fetchAhead, holdFetching } from './fetch-ahead';
import { isOutdated } from './is-outdated';
import { JsHeaderPlaceholder } from './JsHeader';
import { type LazySource, makeLazySource } from './lazy-source';
import { awaitScreen } from './linked-screen';
import { makeStack } from './make-stack';
import { openNewReleaseQuietly } from './new-release';
import { ScreenFailed } from './ScreenFailed';

/**
 * A stack whose code is fetched when it is first opened, or ahead of that. React's own `lazy` would
 * remember a failure, and keeps what has arrived from the screen for up to 300 ms.
 */
export const makeLazyStack = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  provideTexts = provideLaterTexts,
) => {
  const source = makeLazySource(load, provideTexts);
  const Stack = makeStack((props: Props) => <LazyStack source={source} stackProps={props} />);
  return Object.assign(Stack, { prefetch: source.prefetch });
};

type Props<StackProps extends object> = { source: LazySource<StackProps>; stackProps: StackProps };

type Outcome<StackProps> = {
  Stack?: ComponentType<StackProps>;
  /** Takes its place. */
  Failure?: ComponentType<{ onRetry: () => void }>;
};

const LazyStack = <StackProps extends object>({ source, stackProps }: Props<StackProps>) => {
  const { getParent, isFocused } = useNavigation();
  const [{ Stack, Failure }, setOutcome] = useState<Outcome<StackProps>>({
    Stack: source.Component,
  });
  const isAwaited = !Stack && !Failure;

  useEffect(() => {
    if (!isAwaited) return;
    const arrive = awaitScreen();
    source.fetch().then(
      // A whole stack takes a while to draw, and what is shown can be used meanwhile.
      () => startTransition(() => setOutcome({ Stack: source.Component })),
      async (error) => {
        Logger.error(error);
        if (!(await isOutdated())) setOutcome({ Failure: ScreenFailed });
        // Whoever is elsewhere by now isn't disturbed.
        else if (!isFocused() || !openNewReleaseQuietly()) setOutcome({ Failure: ReleaseGone });
      },
    );
    return arrive;
  }, [isAwaited, isFocused, source]);

  useEffect(() => {
    holdFetching();
    if (Stack) fetchAhead();
  }, [Stack]);

  if (Stack) return <Stack {...stackProps} />;
  return (
    <>
      {!getParent() && <JsHeaderPlaceholder />}
      {Failure ? <Failure onRetry={() => setOutcome({})} /> : <Waiting />}
    </>
  );
};

/** Whoever has something unsaved can still go back to it. */
const ReleaseGone = () => {
  const { t } = useTranslation();
  return (
    <ErrorFallback
      buttonText={t('shared:update')}
      onReload={loadAnew}
      text={t('shared:new_release')}
    />
  );
};

const Waiting = () => (
  <View style={styles.page}>
    <Spinner />
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
