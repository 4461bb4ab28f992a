export const review = {
  title: 'Verwendest Du korvane gerne?',
};
