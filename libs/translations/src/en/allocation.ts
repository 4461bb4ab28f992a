export const allocation = {
  assets: 'Assets',
  assets_explanation:
    'Assets shows you a breakdown of your portfolio into different asset classes, including securities, bonds, cash, cryptocurrencies, and real estate.',
  countries: 'Countries',
  countries_explanation:
    "Countries shows you a breakdown of your portfolio by country. The location of the company's headquarters is used to identify the correct country where a particular company or stock in an ETF is located.",
  currencies: 'Currencies',
  currencies_explanation:
    'Currencies refer to the different types of currencies in which investments can be made.\nWe use the currency of the home exchange for equities, and the currency of the underlying stock for other asset classes.',
  positions: 'Positions',
  region_africa_middle_east: 'Africa Middle East',
  region_asia_developed: 'Asia Developed',
  region_asia_emerging: 'Asia Emerging',
  region_australasia: 'Australasia',
  region_europe_developed: 'Europe Developed ',
  region_europe_emerging: 'Europe Emerging',
  region_japan: 'Japan',
  region_latin_america: 'Latin America',
  region_north_america: 'North America ',
  region_one: 'Regions ',
  region_other: 'Other',
  region_united_kingdom: 'United Kingdom',
  regions: 'Regions',
  regions_explanation:
    'Regions shows you a breakdown of your portfolio by region. Morningstar classification is used to categorize assets for the purpose of asset allocation.',
  sectors: 'Sectors',
  sectors_explanation:
    'Sectors represent different segments of the economy, such as technology, healthcare, financial services, consumer discretionary or energy. Investors can choose sectors that suit their investment strategy or their view of the different industries.\nThe classification follows the TRBC sector allocation.',
  types: 'Type',
  types_explanation:
    'Type shows a breakdown of your portfolio into different asset types, including stocks, ETFs, cash, cryptocurrencies, and real estate.',
};
