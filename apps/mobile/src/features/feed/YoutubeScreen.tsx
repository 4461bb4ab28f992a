import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { Appearance, View } from 'react-native';
import { WebView } from '../../components/web-view/WebView';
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
          source={{ uri: url }}
          style={styles.page}
          title={title}
        />
      </>
    );
  },
  // The header is above this screen.
  { safeAreaProps: { edges: [] } },
);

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
