export const smartBanner = {
  cta_text: 'Go to app',
  title: 'korvane - Portfolio & dividend tracker ',
};
