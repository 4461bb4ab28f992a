export const seo = {
  account_title: '{{ name }}{{ name_postfix }}(@{{username}}) Investorprofil auf korvane',
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) auf korvane',
  benchmarking_description: 'benchmarking_description',
  benchmarking_title: 'Benchmarking on korvane ',
  commodity_instrument: 'Ware',
  dashboard_description:
    'Schau Dir ein korvane Investor Portfolio an, einschließlich Positionen, Dividenden und Echtzeit-Performance.',
  dashboard_title: 'Investor Portfolio auf korvane',
  default_description:
    'Verfolge Dein Vermögen, Deine Dividenden, Deine Performance und mehr. In Echtzeit. Diskutiere Trades und Aktien mit der Community.',
  default_og_description:
    'Verfolge alle Deine Aktien, ETFs, Kryptos und alternativen Anlagen an einem zentralen Ort und interagiere mit Freunden.',
  default_og_title: 'Soziales Netzwerk für Investoren - korvane',
  default_title: 'Echtzeit Portfolio Tracker',
  derivate: 'Ableiten',
  etf: 'ETF',
  etf_search_description:
    'Finde einfach und schnell die passenden ETFs. Filter nach Regionen, Themen oder Verfügbarkeiten und Rabatten bei Banken oder gib individuelle Suchbegriffe vor.',
  etf_search_page_title: 'ETF Suche nach Themen und Regionen | intelligente Filter | korvane',
  explore_description:
    'Finden Sie schnell und einfach die richtigen ETFs und Aktien. Filtern Sie nach Region, Thema oder Verfügbarkeit und Rabatten bei Banken oder geben Sie individuelle Suchbegriffe ein.',
  explore_title: 'Suche nach Themen und Regionen | intelligente Filter | korvane',
  explore_topic_description:
    'Filtern Sie nach Region, Thema oder Verfügbarkeit und Rabatten bei Banken oder geben Sie individuelle Suchbegriffe ein.',
  fund: 'Fonds',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}): Preis, Analyse, Leistung und Diskussion in Echtzeit".',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Echtzeit-Kurse, Analysen, Leistung und Nachrichten',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}): Echtzeit-Preise, Analysen, Leistungen und Diskussionen',
  instrument_description_non_stock: 'Echtzeitkurs, Performance-Chart und Forum zu {{ name }}.',
  instrument_description_stock: 'Echtzeitkurs, Performance-Chart und Forum zur {{ name }} Aktie',
  instrument_title:
    '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preis und Diskussion',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preis',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preis',
  instrument_title_non_stock: '{{ name }} | {{ symbol }}',
  instrument_title_stock: '{{ name }} Aktie | {{ symbol }}',
  invite_friend_title: 'Echtzeit Portfolio Tracker',
  learn_description: 'Artikel rund um das Investieren, für den Einstieg und zum Vertiefen.',
  learn_title: 'Wissen rund um das Investieren',
  markets_description:
    'Schau dir ein korvane Investor an und erfahre, auf welche Aktien Du achten solltest.',
  markets_meta_title: 'Watchlist auf korvane',
  markets_meta_title_with_name: "{{name}}'s (@{{ username }}) Watchlist auf korvane",
  markets_page_title: 'Watchlist | korvane',
  not_found: 'Nicht gefunden',
  stock: 'Aktie',
};
