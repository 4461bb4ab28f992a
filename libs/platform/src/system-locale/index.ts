/** The browser's language, such as "de-AT". */
export const readSystemLocales = (): string[] => [navigator.language];
