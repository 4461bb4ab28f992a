export const review = {
  title: '¿Te gusta usar korvane?',
};
