import { openInAppBrowser } from '../navigation/service';

export const openURL = (url: string) => openInAppBrowser(url);
