import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { readUrl } from '@korvane/utils';
import { useEffect } from 'react';
import { Appearance, View } from 'react-native';
import { WebView } from '../../components/web-view/WebView';
import { isWebAddress } from '../../components/web-view/web-address';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';
import { HeaderTitle } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.YOUTUBE]: VideoParams;
  }
}

type VideoParams = { title: string; url: string };

/** Plays a video that a post links to. Only for phones; browsers open the video's own page. */
export const YoutubeScreen = makeScreen(
  function Youtube({ title, url }: VideoParams) {
    const styles = useStyles();
    useDarkPages();
    return (
      <>
        <HeaderTitle title={title} />
        <WebView
          cover={<View style={styles.cover} />}
          onNavigate={stayWithPlayer}
          source={{ uri: url }}
          style={styles.page}
          title={title}
        />
      </>
    );
  },
  // The header is above this screen.
  { isWebPage: true, safeAreaProps: { edges: [] } },
);

/** Hosts of the player, also in its question about cookies. */
const PLAYER_HOST = /(?:^|\.)(?:youtube(?:-nocookie)?\.com|youtu\.be)$/;

/**
 * Opens other websites outside, because this screen shows no address. On Android, a page in a web
 * view could also use the camera without a question once the application may.
 */
const stayWithPlayer = (address: string) => {
  // The web view refuses all but web addresses.
  if (!isWebAddress(address) || PLAYER_HOST.test(readUrl(address)?.hostname ?? '')) return true;
  tryToOpenWebAppUrlInsideTheApp(address);
  return false;
};

/**
 * Gives the video's page the application's colour scheme; otherwise the web view uses that of the
 * system. The web view's `forceDarkOn` has no effect in applications for Android 13 and later.
 */
const useDarkPages = () => {
  const { isDark } = useTheme();
  useEffect(() => {
    if (IS_WEB) return;
    Appearance.setColorScheme(isDark ? 'dark' : 'light');
    return () => Appearance.setColorScheme('auto');
  }, [isDark]);
};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { backgroundColor: palette.backgroundBody },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: palette.backgroundBody,
  },
}));
