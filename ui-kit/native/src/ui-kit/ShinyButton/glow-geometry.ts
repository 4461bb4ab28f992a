/** Both pictures of the glow are sized by the width of the button. */
export const BORDER_GLOW_SIZE = { widthMultiplier: 0.95, heightMultiplier: 0.36 };
export const INNER_GLOW_SIZE = { widthMultiplier: 1.31, heightMultiplier: 0.6125 };

/** How much of a picture's height lies above the button. */
export const GLOW_ICON_RATIO = 0.1875;

export const getGlowTop = ({ height, offset = 0 }: { height: number; offset?: number }) =>
  offset - height * GLOW_ICON_RATIO;
