const WORD_BOUNDARY = /(?<=[a-z\d])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])|_/;

const toWords = (name: string) => name.split(WORD_BOUNDARY);

/** InstrumentWithEOD, instrument_with_eod: InstrumentWithEod */
export const toPascalCase = (name: string) =>
  toWords(name)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');

/** ScalableScraper, scalable_scraper: SCALABLE_SCRAPER */
export const toConstantCase = (name: string) => toWords(name).join('_').toUpperCase();
