export const ads = {
  hide_ad: 'Ocultar anúncio',
};
