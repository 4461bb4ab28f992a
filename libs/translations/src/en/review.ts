export const review = {
  title: 'Do you enjoy using korvane?',
};
