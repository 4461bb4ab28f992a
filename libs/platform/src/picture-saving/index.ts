/** Saves a picture, given as a data URL, to the browser's download folder. */
export const savePicture = (address: string, name: string) => {
  const link = document.createElement('a');
  link.href = address;
  link.download = `${name}.png`;
  link.click();
};
