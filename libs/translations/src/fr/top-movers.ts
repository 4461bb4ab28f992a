export const topMovers = {
  title: 'Top Movers',
};
