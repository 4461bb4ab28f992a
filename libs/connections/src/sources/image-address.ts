type Picture = {
  /** Of the static storage; without one there are no pictures. */
  host: string;
  slug: string | null | undefined;
  type: string;
  colorScheme: 'light' | 'dark';
};

/** Where the picture of a source lies. A host that says how it is reached is taken at its word. */
export const getImageBucketUri = ({ host, slug, type, colorScheme }: Picture) => {
  if (!host || !slug) return null;
  const origin = host.includes('://') ? host : `https://${host}`;
  return `${origin}/portfolioImport/${slug}/${type}_${colorScheme}.png`;
};
