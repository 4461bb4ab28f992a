type Picture = {
  /** The host of the static storage; without one there are no pictures. */
  host: string;
  slug: string | null | undefined;
  type: string;
  colorScheme: 'light' | 'dark';
};

/** How the static storage is reached. A host that says so itself is taken at its word. */
export const getStorageOrigin = (host: string) => (host.includes('://') ? host : `https://${host}`);

/** Where the picture of a source lies. */
export const getImageBucketUri = ({ host, slug, type, colorScheme }: Picture) => {
  if (!host || !slug) return null;
  return `${getStorageOrigin(host)}/portfolioImport/${slug}/${type}_${colorScheme}.png`;
};
