import { IS_WEB } from '@korvane/platform';
import { getYoutubeVideoId } from '@korvane/utils';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';

type Link = { title: string | null; url: string };

/** Opens a web page that a post links to. On phones, videos have a screen of their own. */
export const openPreview = ({ title, url }: Link) => {
  if (!IS_WEB && getYoutubeVideoId(url)) {
    navigate(ROUTE.SHARED_ROUTES.YOUTUBE, { title: title ?? '', url });
  } else tryToOpenWebAppUrlInsideTheApp(url);
};
