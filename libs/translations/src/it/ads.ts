export const ads = {
  hide_ad: 'Nascondi annuncio',
};
