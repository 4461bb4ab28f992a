export const smartBanner = {
  cta_text: "Ouvrir l'app",
  title: 'korvane - Suivi de portefeuille et de dividendes ',
};
