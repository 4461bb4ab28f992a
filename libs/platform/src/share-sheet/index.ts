import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from './shared-content';

export { type SharedContent, type ShareResult, USER_DID_NOT_SHARE };

/**
 * Opens the system's share sheet for a link or a picture. Throws if the user closes it. Returns
 * undefined if the browser has no share sheet, or refuses to open it because the user's press was
 * too long ago.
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
