/**
 * Regions in which phones in English have a comma on their number pad. `Intl` only knows some of
 * them, depending on the version of the system, and writes the numbers of "en-FR" with a point.
 */
const COMMA_REGIONS =
  'AD AL AM AO AR AT AW AX AZ BA BE BF BG BJ BL BN BO BR BV BY CD CF CG CI CL CO CR CV CZ DE DJ ' +
  'DK DZ EA EC EE ES FI FO FR GA GE GF GL GN GP GQ GR GW HR HU IC ID IS IT KG KZ LA LB LT LU LV ' +
  'LY MA MC MD ME MF MK MQ MR MZ NC NL NO PF PL PM PT RE RO RS RU SE SI SJ SK SM SN SR ST TF TG ' +
  'TJ TL TM TN TR UA UY UZ VA VE VN WF XK YT ZA';

/**
 * The decimal signs that people with this locale may type: that of the language, and that of the
 * region. iOS offers one or the other, depending on its version.
 */
export const getDecimalMarks = (locale: string): string => {
  const language = /^[a-z]{2,3}(?![a-z])/i.exec(locale)?.[0];
  if (!language) return '';
  const region = readRegion(locale);
  const tag = region ? `${language}-${region}` : language;
  const ofLanguage = new Intl.NumberFormat(tag).format(0.5)[1] ?? '';
  if (!region) return ofLanguage;
  return ofLanguage + (COMMA_REGIONS.includes(region) ? ',' : '.');
};

/** Reads "de_AT", "zh-Hans_CN", "en_DE_#u-fw-mon" on Android, and "en_US@rg=dezzzz" on iOS. */
const readRegion = (locale: string) => {
  const replaced = /\brg[=-]([a-z]{2})/i.exec(locale)?.[1];
  return replaced?.toUpperCase() ?? /[-_]([A-Z]{2}|\d{3})(?![^-_@])/.exec(locale)?.[1];
};
