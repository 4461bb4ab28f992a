export const search = {
  no_results_helper_global:
    'Para títulos, tente pesquisar por <bold>ISIN</bold> ou contactar a nossa <href>equipa de apoio</href> para assistência.',
  no_results_helper_instruments:
    'Recomendamos a pesquisa por <bold>ISIN</bold> ou contactar a nossa <href>equipa de apoio</href> para assistência.',
  no_results_title: 'Não foram encontrados resultados para "{{query}}"',
  results_shown: '{{count}} resultado apresentado para "{{query}}"',
  results_shown_plural: '{{count}} resultados apresentados para "{{query}}"',
};
