export const dashboard = {
  portfolio: 'Portfolio',
};
