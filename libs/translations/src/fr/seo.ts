export const seo = {
  account_title: '{{ name }}{{ name_postfix }}(@{{username}}) sur korvane',
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) sur korvane',
  benchmarking_description: "description_de_l'analyse_comparative",
  benchmarking_title: 'Analyse comparative sur korvane ',
  commodity_instrument: 'Produits de base',
  dashboard_description:
    "Découvrez le portefeuille d'un investisseur korvane, ses positions, ses dividendes et ses performances en temps réel.",
  dashboard_title: "Portefeuille d'investisseurs sur korvane",
  default_description:
    'Suivez vos actifs, vos dividendes, votre performance et plus encore en temps réel. Discutez des transactions et des actions avec la communauté.',
  default_og_description:
    "Suivez toutes vos actions, dividendes, ETF, cryptomonnaies et actifs alternatifs en un seul endroit et interagissez avec vos amis. Prenez des décisions d'investissement plus intelligentes avec korvane.",
  default_og_title: 'korvane | Suivi de portefeuille, Analyse',
  default_title: 'Suivi du portefeuille en temps réel',
  derivate: 'Dériver',
  etf: 'ETF',
  etf_search_description:
    'Trouvez rapidement et facilement les bons ETF. Filtrez par région, par thème ou par disponibilité et rabais dans les banques ou saisissez des termes de recherche individuels.',
  etf_search_page_title: 'ETF Recherche par thèmes et régions | Filtres intelligents | korvane',
  explore_description:
    'Trouvez rapidement et facilement les bons ETF et les bonnes actions. Filtrez par région, thème ou disponibilité et réductions dans les banques ou saisissez des termes de recherche individuels.',
  explore_title: 'Recherche par thèmes et régions | Filtres intelligents | korvane',
  explore_topic_description:
    'Filtrez par région, thème ou disponibilité et réductions dans les banques ou entrez des termes de recherche individuels.',
  fund: 'Fonds',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}) : Prix en temps réel, analyses, performances et discussions".',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Prix, analyses, performances et informations en temps réel',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}) : Prix en temps réel, analyses, performances et discussions',
  instrument_description_non_stock:
    '{{ name }} prix en temps réel, tableau des performances et forum.',
  instrument_description_stock:
    "{{ name }} cours de l'action en temps réel, graphique de performance et forum.",
  instrument_title: '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prix et discussion',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prix et discussion',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Prix',
  instrument_title_non_stock: '{{ name }}  {{ symbol }}',
  instrument_title_stock: '{{ name }} stock | {{ symbol }}',
  invite_friend_title: 'Suivi du portefeuille en temps réel',
  learn_description: "Des articles sur l'investissement, pour débuter et pour approfondir.",
  learn_title: "Comprendre l'investissement",
  markets_description:
    "Consultez la liste de surveillance d'un investisseur korvane et voyez quels sont les actifs à surveiller.",
  markets_meta_title: 'Liste de surveillance sur korvane',
  markets_meta_title_with_name: "{{name}}'s (@{{ username }}) Watchlist sur korvane",
  markets_page_title: 'Liste de surveillance | korvane',
  not_found: 'Non trouvé',
  stock: 'Stock',
};
