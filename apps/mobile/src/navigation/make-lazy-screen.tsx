import { provideLaterTexts, useTranslation } from '@korvane/translations';
import { RStyleSheet, Spinner } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { reloadPage } from './browser';
import { ErrorFallback } from './ErrorFallback';
import { fetchAhead, fetchLater, holdFetching } from './fetch-ahead';
import { isOutdated } from './is-outdated';
import { JsHeaderPlaceholder } from './JsHeader';
import { type LazySource, makeLazySource } from './lazy-source';
import { getLinkStage } from './link-state';
import { awaitScreen, whenLinkIsSettled } from './linked-screen';
import { makeStack } from './make-stack';
import { openNewReleaseQuietly } from './new-release';
import { ScreenFailed } from './ScreenFailed';

/**
 * A screen, or a stack of screens, whose code is fetched when it is first opened, or before. React's
 * own `lazy` never tries again after a failure, and may show a loaded component up to 300 ms late.
 */
export const makeLazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  provideTexts = provideLaterTexts,
) => {
  const source = makeLazySource(load, provideTexts);
  const add = () => fetchLater(source.prefetch);
  // The tabs and the screen below a linked one are only known later, and are probably opened next.
  // All others wait until the user has paused.
  if (getLinkStage() === 'following') whenLinkIsSettled(add);
  else add();
  const Screen = makeStack((props: Props) => <LazyScreen source={source} screenProps={props} />);
  return Object.assign(Screen, { prefetch: source.prefetch });
};

type Props<ScreenProps extends object> = {
  source: LazySource<ScreenProps>;
  screenProps: ScreenProps;
};

type Outcome<ScreenProps> = {
  Screen?: ComponentType<ScreenProps>;
  /** Shown in place of the screen. */
  Failure?: ComponentType<{ onRetry: () => void }>;
};

const LazyScreen = <ScreenProps extends object>({ source, screenProps }: Props<ScreenProps>) => {
  const { getParent, isFocused } = useNavigation();
  const [{ Screen, Failure }, setOutcome] = useState<Outcome<ScreenProps>>({
    Screen: source.Component,
  });
  const isAwaited = !Screen && !Failure;

  useEffect(() => {
    if (!isAwaited) return;
    const stopWaiting = awaitScreen();
    source.fetch().then(
      // Drawing a screen takes a while. In a transition, the user can go on meanwhile.
      () => startTransition(() => setOutcome({ Screen: source.Component })),
      async (error) => {
        Logger.error(error);
        if (!(await isOutdated())) setOutcome({ Failure: ScreenFailed });
        // No reload if the user has opened another screen since.
        else if (!isFocused() || !openNewReleaseQuietly()) setOutcome({ Failure: ReleaseGone });
      },
    );
    return stopWaiting;
  }, [isAwaited, isFocused, source]);

  useEffect(() => {
    holdFetching();
    if (!Screen) return;
    fetchAhead();
    whenLinkIsSettled(fetchAhead);
  }, [Screen]);

  if (Screen) return <Screen {...screenProps} />;
  return (
    <>
      {!getParent() && <JsHeaderPlaceholder />}
      {Failure ? <Failure onRetry={() => setOutcome({})} /> : <LoadingScreen />}
    </>
  );
};

/** Asks before the reload, so that the user can go back and save something first. */
const ReleaseGone = () => {
  const { t } = useTranslation();
  return (
    <ErrorFallback
      buttonText={t('shared:update')}
      onReload={reloadPage}
      text={t('shared:new_release')}
    />
  );
};

const LoadingScreen = () => (
  <View style={styles.page}>
    <Spinner />
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
