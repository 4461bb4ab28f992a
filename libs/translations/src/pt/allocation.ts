export const allocation = {
  assets: 'Activos',
  assets_explanation:
    'Activos mostra-lhe uma repartição da sua carteira por classes de activos, incluindo títulos, obrigações, dinheiro, criptomoedas e imóveis.',
  countries: 'Países',
  countries_explanation:
    'Países mostra-lhe uma repartição da sua carteira por país. A sede da empresa determina o país a que pertence uma empresa ou uma ação de um ETF.',
  currencies: 'Moedas',
  currencies_explanation:
    'As moedas são as diferentes divisas em que é possível investir.\nPara as acções, usamos a moeda da bolsa de origem e, para as outras classes de activos, a moeda do título subjacente.',
  positions: 'Cargos',
  region_africa_middle_east: 'África Médio Oriente',
  region_asia_developed: 'Ásia desenvolvida',
  region_asia_emerging: 'Ásia emergente',
  region_australasia: 'Australásia',
  region_europe_developed: 'Europa Desenvolvida ',
  region_europe_emerging: 'Europa emergente',
  region_japan: 'Japão',
  region_latin_america: 'América Latina',
  region_north_america: 'América do Norte ',
  region_one: 'Regiões ',
  region_other: 'Outros',
  region_united_kingdom: 'Reino Unido',
  regions: 'Regiões',
  regions_explanation:
    'As regiões mostram-lhe uma repartição da sua carteira por região. A classificação Morningstar é utilizada para categorizar os activos para efeitos de atribuição de activos.',
  sectors: 'Sectores',
  sectors_explanation:
    'Os sectores representam diferentes segmentos da economia, como a tecnologia, os cuidados de saúde, os serviços financeiros, o consumo discricionário ou a energia. Os investidores podem escolher os que se adequam à sua estratégia ou à sua visão das diferentes indústrias.\nA classificação é feita de acordo com a atribuição de sectores TRBC.',
  types: 'Tipo',
  types_explanation:
    'Tipo mostra uma repartição da sua carteira por tipos de activos, incluindo acções, ETFs, dinheiro, criptomoedas e imóveis.',
  region_many: 'Outros',
};
