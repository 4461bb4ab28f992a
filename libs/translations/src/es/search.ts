export const search = {
  no_results_helper_global:
    'Para los valores, intente buscar por <bold>ISIN</bold> o póngase en contacto con nuestro <href>equipo de apoyo</href> de asistencia.',
  no_results_helper_instruments:
    'Recomendamos buscar por <bold>ISIN</bold> o póngase en contacto con nuestro <href>equipo de apoyo</href> de asistencia.',
  no_results_title: 'No se han encontrado resultados para "{{query}}"',
  results_shown: 'Se muestra {{count}} resultado para "{{query}}"',
  results_shown_plural: 'Se muestran {{count}} resultados para "{{query}}"',
};
