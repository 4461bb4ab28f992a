export const search = {
  no_results_helper_global:
    "Pour les titres, essayez de faire une recherche par <bold>ISIN</bold> ou contactez notre <href>équipe de soutien</href> pour obtenir de l'aide.",
  no_results_helper_instruments:
    "Nous recommandons d'effectuer une recherche par <bold>ISIN</bold> ou contactez notre <href>équipe de soutien</href> pour obtenir de l'aide.",
  no_results_title: 'Aucun résultat trouvé pour "{{query}}"',
  results_shown: '{{count}} résultat affiché pour "{{query}}"',
  results_shown_plural: '{{count}} résultats affichés pour "{{query}}"',
};
