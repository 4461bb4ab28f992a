import { isWebAddress } from './web-address';

/**
 * Request of the web view. Android leaves out `isTopFrame`, and asks for other frames only if their
 * address isn't http or https.
 */
type LoadRequest = { url: string; isTopFrame?: boolean };

/** Whether a phone's web view may open an address. */
export const mayLoad = (
  { url, isTopFrame = true }: LoadRequest,
  onNavigate?: (address: string, isTopFrame: boolean) => boolean,
) => {
  // Frames and pages passed as HTML start with such an address.
  if (url.startsWith('about:')) return true;
  if (!isTopFrame && isWebAddress(url)) return true;
  return Boolean(onNavigate?.(url, isTopFrame));
};
