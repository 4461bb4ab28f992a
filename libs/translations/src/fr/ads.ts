export const ads = {
  hide_ad: "Masquer l'annonce",
};
