/** The device's locale, "de-AT"; empty when it doesn't say. */
export const readSystemLocale = (): string => navigator.language;
