export const search = {
  no_results_helper_global:
    'For securities, try searching by <bold>ISIN</bold> or reach out to our <href>support team</href> for assistance.',
  no_results_helper_instruments:
    'We recommend searching by <bold>ISIN</bold> or reach out to our <href>support team</href> for assistance.',
  no_results_title: 'No results found for “{{query}}”',
  results_shown: 'Showing {{count}} result for “{{query}}”',
  results_shown_plural: 'Showing {{count}} results for “{{query}}”',
};
