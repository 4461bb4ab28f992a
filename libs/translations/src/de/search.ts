export const search = {
  no_results_helper_global:
    'Versuchen Sie bei Wertpapieren die Suche nach <bold>ISIN</bold> oder wenden Sie sich an unser <href>Betreuungsteam</href> für Unterstützung.',
  no_results_helper_instruments:
    'Bitte versuche nach der <bold>ISIN</bold> zu suchen, oder wende Dich an unser <href>Support-Team</href>.',
  no_results_title: 'Keine Ergebnisse gefunden für “{{query}}”',
  results_shown: '{{count}} Ergebnis für “{{query}}” wird angezeigt',
  results_shown_plural: '{{count}} Ergebnisse für “{{query}}” werden angezeigt',
};
