/** The height of each row in the settings, before scaling. */
export const DASHBOARD_SETTINGS_ITEM_HEIGHT = 64;
/** The space between a title and its section. */
export const SECTION_TITLE_PADDING = 8;
