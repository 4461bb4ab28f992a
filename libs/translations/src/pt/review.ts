export const review = {
  title: 'Gosta de utilizar o korvane?',
};
