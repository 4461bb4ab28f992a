import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/**
 * Offers a link to other applications. It fails when the person closes the sheet. Nothing comes
 * back from a browser that has no sheet, or won't open it now: after a while it no longer believes
 * that somebody has asked for it.
 */
export const openSystemShareSheet = async ({
  url,
  message,
  title,
}: SharedContent): Promise<ShareResult | undefined> => {
  if (!navigator.share) return undefined;
  try {
    await navigator.share({ url, text: message, title });
    return { success: true };
  } catch (error) {
    if (error instanceof Error && error.name === 'AbortError') throw new Error(USER_DID_NOT_SHARE);
    return undefined;
  }
};
