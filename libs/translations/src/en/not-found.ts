export const notFound = {
  general: 'Whoops…\nSorry, something gone wrong.\nPlease try again.',
  message: 'This content might have been renamed or deleted.',
  profile: '@{{username}} profile might have been renamed or deleted.',
  timeseries: 'Sorry, we were not able to load data for this period.',
  title: 'Whoops…\nThis {{type}}\nis not available',
  watchlist:
    'Unfortunately, we were not able to load this watchlist at the moment. Please make sure that you are searching for an existing Watchlist.',
};
