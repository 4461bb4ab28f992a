export const review = {
  title: 'Vous aimez utiliser korvane ?',
};
