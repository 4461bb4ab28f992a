/** The sizes of both pictures of the glow, as factors of the button's width. */
export const BORDER_GLOW_SIZE = { widthMultiplier: 0.95, heightMultiplier: 0.36 };
export const INNER_GLOW_SIZE = { widthMultiplier: 1.31, heightMultiplier: 0.6125 };

/** The share of a picture's height that lies above the button. */
export const GLOW_ICON_RATIO = 0.1875;

export const getGlowTop = ({ height, offset = 0 }: { height: number; offset?: number }) =>
  offset - height * GLOW_ICON_RATIO;
