import { openInAppBrowser } from './service';

export const openURL = (url: string) => openInAppBrowser(url);
