export const smartBanner = {
  cta_text: "Vai all'app",
  title: 'Tracker di Investimenti e Dividendi',
};
