/** What is there later stands where its skeleton stood. */
export const PRICE_HEIGHT = 40;
export const CHART_HEIGHT = 250;
export const ACTIONS_HEIGHT = 48;
