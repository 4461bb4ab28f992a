export const search = {
  no_results_helper_global:
    "Per strumenti, provare a cercare per <bold>ISIN</bold> o contattare il nostro <href>team di supporto</href> per l'assistenza.",
  no_results_helper_instruments:
    "Si consiglia di effettuare la ricerca per <bold>ISIN</bold> o contattare il nostro <href>team di supporto</href> per l'assistenza.",
  no_results_title: 'Nessun risultato trovato per "{{query}}"',
  results_shown: '{{count}} risultato mostrato per "{{query}}"',
  results_shown_plural: '{{count}} risultati mostrati per "{{query}}"',
};
