/** Puts a picture, given as a data address, where a browser puts what it loads. */
export const savePicture = (address: string, name: string) => {
  const link = document.createElement('a');
  link.href = address;
  link.download = `${name}.png`;
  link.click();
};
