import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/**
 * Offers a link or a picture to other applications. It fails when the person closes the sheet. Nothing comes
 * back from a browser that has no sheet, or won't open it now: after a while it no longer believes
 * that somebody has asked for it.
 */
export const openSystemShareSheet = async ({
  url,
  message,
  title,
  filename,
}: SharedContent): Promise<ShareResult | undefined> => {
  if (!navigator.share) return undefined;
  try {
    const content = filename
      ? { files: [await readPicture(url, filename)], title }
      : { url, text: message, title };
    if (filename && !navigator.canShare?.(content)) return undefined;
    await navigator.share(content);
    return { success: true };
  } catch (error) {
    if (error instanceof Error && error.name === 'AbortError') throw new Error(USER_DID_NOT_SHARE);
    return undefined;
  }
};

const readPicture = async (address: string, name: string) => {
  const picture = await (await fetch(address)).blob();
  return new File([picture], `${name}.png`, { type: picture.type });
};
