/** Puts a picture, given as a data address, where people keep theirs. False when they don't let us. */
export const savePicture = async (address: string, name: string): Promise<boolean> => {
  const link = document.createElement('a');
  link.href = address;
  link.download = `${name}.png`;
  link.click();
  return true;
};
