type Picture = {
  /** The host of the static storage. Without it, there are no pictures. */
  host: string;
  slug: string | null | undefined;
  type: string;
  colorScheme: 'light' | 'dark';
};

/** The origin of the static storage. The protocol is HTTPS unless the host contains another one. */
export const getStorageOrigin = (host: string) => (host.includes('://') ? host : `https://${host}`);

/** The address of a provider's picture. */
export const getImageBucketUri = ({ host, slug, type, colorScheme }: Picture) => {
  if (!host || !slug) return null;
  return `${getStorageOrigin(host)}/portfolioImport/${slug}/${type}_${colorScheme}.png`;
};
