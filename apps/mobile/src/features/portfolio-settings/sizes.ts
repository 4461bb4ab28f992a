/** The height of each row of the portfolios' settings, on the design screen. */
export const DASHBOARD_SETTINGS_ITEM_HEIGHT = 64;
/** Between a title and what belongs to it. */
export const SECTION_TITLE_PADDING = 8;
