/** The browser's language, such as "de-AT". */
export const readSystemLocale = (): string => navigator.language;
