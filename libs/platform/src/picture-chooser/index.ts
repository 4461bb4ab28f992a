/**
 * Lets the user choose a picture file; on phones, browsers also offer the camera. Returns undefined
 * if the user cancels. Throws if the browser can't display the file. Must be called while a press
 * is handled, or the browser ignores it.
 */
export const choosePicture: (() => Promise<string | undefined>) | undefined = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  // Checks the content, because the extension of a file may be wrong.
  (await createImageBitmap(file)).close();
  return URL.createObjectURL(file);
};

const chooseFile = () =>
  new Promise<File | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      accept: 'image/*',
      hidden: true,
      type: 'file',
    });
    const end = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    // Some browsers send no event for a field that isn't part of the page.
    document.body.append(input);
    input.click();
  });
