const WORD_BOUNDARY = /(?<=[a-z\d])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])|_/;

const toWords = (name: string) => name.split(WORD_BOUNDARY);

/** Converts "InstrumentWithEOD" and "instrument_with_eod" to "InstrumentWithEod". */
export const toPascalCase = (name: string) =>
  toWords(name)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');

/** Converts "ScalableScraper" and "scalable_scraper" to "SCALABLE_SCRAPER". */
export const toConstantCase = (name: string) => toWords(name).join('_').toUpperCase();
