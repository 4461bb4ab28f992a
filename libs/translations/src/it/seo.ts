export const seo = {
  account_title: "{{ name }}{{ name_postfix }}(@{{username}}) profilo dell'investitore su korvane",
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) su korvane',
  benchmarking_description: 'descrizione_benchmark',
  benchmarking_title: 'Benchmarking su korvane ',
  commodity_instrument: 'Materia prima',
  dashboard_description:
    'Scoprite il portafoglio di un investitore su korvane: posizioni, dividendi e performance in tempo reale.',
  dashboard_title: 'Portafoglio di un investitore su korvane',
  default_description:
    'Seguite il vostro patrimonio, i dividendi, la performance e altro in tempo reale. Discutete operazioni e azioni con la comunità.',
  default_og_description:
    'Seguite tutte le vostre azioni, i dividendi, gli ETF, le criptovalute e le attività alternative in un unico posto e confrontatevi con gli amici. Investite in modo più intelligente con korvane.',
  default_og_title: 'korvane | Tracciamento del portafoglio, analisi',
  default_title: 'Tracciamento del portafoglio in tempo reale',
  derivate: 'Derivato',
  etf: 'ETF',
  etf_search_description:
    'Trovate gli ETF giusti in modo facile e veloce. Filtrate per regione, tema o disponibilità e sconti presso le banche oppure inserite termini di ricerca.',
  etf_search_page_title: 'Ricerca di ETF per temi e regioni | filtri intelligenti | korvane',
  explore_description:
    'Trovate gli ETF e le azioni giuste in modo facile e veloce. Filtrate per regione, tema o disponibilità e sconti presso le banche oppure inserite termini di ricerca.',
  explore_title: 'Ricerca per temi e regioni | filtri intelligenti | korvane',
  explore_topic_description:
    'Filtrate per regione, tema o disponibilità e sconti presso le banche oppure inserite termini di ricerca.',
  fund: 'Fondo',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}): Prezzi, analisi, performance e discussioni in tempo reale".',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Prezzo, analisi, performance e notizie in tempo reale',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}): Prezzi in tempo reale, analisi, performance e discussioni',
  instrument_description_non_stock:
    '{{ name }} prezzo in tempo reale, grafico delle prestazioni e forum.',
  instrument_description_stock:
    '{{ name }} prezzo delle azioni in tempo reale, grafico delle prestazioni e forum.',
  instrument_title:
    '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prezzo e discussione',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prezzo',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prezzo',
  instrument_title_non_stock: '{{ name }} | {{ symbol }}',
  instrument_title_stock: '{{ name }} stock {{ symbol }}',
  invite_friend_title: 'Tracciamento del portafoglio in tempo reale',
  learn_description:
    "Investire può essere complicato e noioso. korvane Impara offre articoli appassionanti e attuali, per chi inizia e per chi investe di professione, che rendono divertente l'educazione finanziaria.",
  learn_title: 'Finanza semplice, comprensibile e divertente: korvane Impara',
  markets_description:
    "Scoprite la watchlist di un investitore su korvane e quali titoli tenere d'occhio.",
  markets_meta_title: 'Watchlist su korvane',
  markets_meta_title_with_name: 'La Watchlist di {{name}} (@{{ username }}) su korvane',
  markets_page_title: 'Watchlist | korvane',
  not_found: 'Non trovato',
  stock: 'Stock',
};
