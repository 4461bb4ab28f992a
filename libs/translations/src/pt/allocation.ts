export const allocation = {
  assets: 'Activos',
  assets_explanation:
    'Os activos mostram-lhe uma repartição da sua carteira por classes de activos, incluindo títulos, obrigações, dinheiro, criptomoedas e imóveis.',
  countries: 'Países',
  countries_explanation:
    'Os países mostram-lhe uma repartição da sua carteira por país. O país de uma empresa, ou de uma ação num ETF, é determinado pela localização da sede da empresa.',
  currencies: 'Moedas',
  currencies_explanation:
    'As moedas referem-se às diferentes moedas em que se pode investir.\nNas acções, utilizamos a moeda da bolsa de origem; nas outras classes de activos, a moeda do ativo subjacente.',
  positions: 'Cargos',
  region_africa_middle_east: 'África Médio Oriente',
  region_asia_developed: 'Ásia Desenvolvida',
  region_asia_emerging: 'Ásia Emergente',
  region_australasia: 'Australásia',
  region_europe_developed: 'Europa Desenvolvida ',
  region_europe_emerging: 'Europa Emergente',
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
    'Os sectores representam diferentes segmentos da economia, como a tecnologia, a saúde, os serviços financeiros, o consumo discricionário ou a energia. Os investidores podem escolher os sectores que se adequam à sua estratégia de investimento ou à sua visão das diferentes indústrias.\nA classificação é feita de acordo com a atribuição de sectores TRBC.',
  types: 'Tipo',
  types_explanation:
    'O tipo mostra uma repartição da sua carteira por tipos de activos, incluindo acções, ETFs, dinheiro, criptomoedas e imóveis.',
  region_many: 'Outros',
};
