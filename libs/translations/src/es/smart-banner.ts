export const smartBanner = {
  cta_text: 'A la app',
  title: 'Cartera y seguimiento de dividendos ',
};
