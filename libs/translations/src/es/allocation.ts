export const allocation = {
  assets: 'Activos',
  assets_explanation:
    'Activos le muestra un desglose de su cartera por clases de activos, como valores, bonos, efectivo, criptomonedas e inmuebles.',
  countries: 'Países',
  countries_explanation:
    'Países le muestra un desglose de su cartera por países. Para saber a qué país pertenece una empresa o una acción de un ETF se utiliza la sede de la empresa.',
  currencies: 'Divisas',
  currencies_explanation:
    'Las divisas son las distintas monedas en las que se puede invertir.\nPara las acciones usamos la divisa de su bolsa de origen y, para las demás clases de activos, la del valor subyacente.',
  positions: 'Puestos',
  region_africa_middle_east: 'África Oriente Medio',
  region_asia_developed: 'Asia desarrollada',
  region_asia_emerging: 'Asia emergente',
  region_australasia: 'Australasia',
  region_europe_developed: 'Europa Desarrollada ',
  region_europe_emerging: 'Europa emergente',
  region_japan: 'Japón',
  region_latin_america: 'América Latina',
  region_north_america: 'Norteamérica ',
  region_one: 'Regiones ',
  region_other: 'Otros',
  region_united_kingdom: 'Reino Unido',
  regions: 'Regiones',
  regions_explanation:
    'Regiones le muestra un desglose de su cartera por regiones. La clasificación Morningstar se utiliza para clasificar los activos a efectos de asignación de activos.',
  sectors: 'Sectores',
  sectors_explanation:
    'Los sectores representan distintos ámbitos de la economía, como la tecnología, la sanidad, los servicios financieros, el consumo discrecional o la energía. Los inversores pueden elegir los que encajen con su estrategia o con su opinión sobre cada industria.\nLa clasificación se realiza según la asignación sectorial TRBC.',
  types: 'Tipo',
  types_explanation:
    'Tipo muestra un desglose de su cartera por tipos de activos, como acciones, ETFs, efectivo, criptomonedas e inmuebles.',
  region_many: 'Otros',
};
