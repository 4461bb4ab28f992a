/**
 * Lets somebody choose a picture among the files; on a phone the browser offers the camera, too.
 * Nothing when nobody does. Fails when the file is no picture that can be shown. A browser allows it
 * only while it answers to a press.
 */
export const choosePicture: (() => Promise<string | undefined>) | undefined = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  // What a file is called proves nothing.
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
    // Some browsers forget a field that isn't part of the page.
    document.body.append(input);
    input.click();
  });
