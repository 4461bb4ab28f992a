/**
 * Links in posts and comments are untrusted: they could run a script or start another application.
 */
export const checkProtocol = (url: string) => {
  if (!/^(https?|mailto|tel):/i.test(url))
    throw new Error('Links with this protocol aren’t opened');
};
