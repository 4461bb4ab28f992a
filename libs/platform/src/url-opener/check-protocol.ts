/** Links stand in what other people write; one may ask for a script or for another application. */
export const checkProtocol = (url: string) => {
  if (!/^(https?|mailto|tel):/i.test(url)) throw new Error('An address of this kind is not opened');
};
