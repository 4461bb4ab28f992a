export const smartBanner = {
  cta_text: 'Para a aplicação',
  title: 'Portfolio de investimentos e acompanhe seus dividendos ',
};
