export const allocation = {
  assets: 'Actifs',
  assets_explanation:
    "La rubrique Actifs vous montre une répartition de votre portefeuille en différentes classes d'actifs, notamment les titres, les obligations, les liquidités, les crypto-monnaies et l'immobilier.",
  countries: 'Pays',
  countries_explanation:
    "La rubrique Pays vous permet de visualiser la répartition de votre portefeuille par pays. L'emplacement du siège social de l'entreprise est utilisé pour identifier le pays où se trouve une entreprise particulière ou une action d'un ETF.",
  currencies: 'Monnaies',
  currencies_explanation:
    "Les devises désignent les différents types de monnaies dans lesquelles les investissements peuvent être effectués.\nNous utilisons la devise de la bourse d'origine pour les actions et la devise de l'action sous-jacente pour les autres catégories d'actifs.",
  positions: 'Instruments',
  region_africa_middle_east: 'Afrique Moyen-Orient',
  region_asia_developed: 'Asie Développée',
  region_asia_emerging: 'Asie émergente',
  region_australasia: 'Australasie',
  region_europe_developed: 'Europe développée ',
  region_europe_emerging: 'Europe émergente',
  region_japan: 'Japon',
  region_latin_america: 'Amérique latine',
  region_north_america: 'Amérique du Nord ',
  region_one: 'Régions ',
  region_other: 'Autres',
  region_united_kingdom: 'Royaume-Uni',
  regions: 'Régions',
  regions_explanation:
    "La rubrique Régions vous montre la répartition de votre portefeuille par région. La classification Morningstar est utilisée pour classer les actifs à des fins d'allocation d'actifs.",
  sectors: 'Secteurs',
  sectors_explanation:
    "Les secteurs représentent différents segments de l'économie, tels que la technologie, la santé, les services financiers, la consommation discrétionnaire ou l'énergie. Les investisseurs peuvent sélectionner des secteurs spécifiques en fonction de leur stratégie d'investissement ou de leur évaluation des différentes industries.\nLa classification est effectuée selon l'allocation sectorielle TRBC.",
  types: 'Type',
  types_explanation:
    "Type montre une répartition de votre portefeuille en différents types d'actifs, notamment les actions, les ETF, les liquidités, les crypto-monnaies et l'immobilier.",
  region_many: 'Autres',
};
