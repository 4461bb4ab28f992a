export const topMovers = {
  title: 'Top movers',
};
