export const review = {
  title: 'Vi piace usare korvane?',
};
