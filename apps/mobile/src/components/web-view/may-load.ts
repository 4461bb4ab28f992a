import { isWebAddress } from './web-address';

/** As a device's web view asks; Android does so for the page itself alone, and doesn't say it. */
type LoadRequest = { url: string; isTopFrame?: boolean };

/** Whether the web view on a phone may go on to an address. */
export const mayLoad = (
  { url, isTopFrame = true }: LoadRequest,
  onNavigate?: (address: string) => boolean,
) => {
  // Frames within the page, and a page that is handed over as text, begin like this.
  if (url.startsWith('about:')) return true;
  if (!isTopFrame && isWebAddress(url)) return true;
  return Boolean(onNavigate?.(url));
};
