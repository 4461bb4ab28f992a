export const ads = {
  hide_ad: 'Anzeige ausblenden',
};
