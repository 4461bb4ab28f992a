export const ads = {
  hide_ad: 'Hide ad',
};
