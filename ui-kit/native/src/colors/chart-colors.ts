import { applyAlpha } from './apply-alpha';
import { CoreColor } from './core-color';

/** The colours of a chart's series and slices, in the order of their use. */
export const CHART_UNIT_COLORS: readonly string[] = [
  CoreColor.PERSIAN_BLUE,
  CoreColor.CELTIC_BLUE,
  CoreColor.UNITED_NATIONS_BLUE,
  CoreColor.PICTION_BLUE,
  CoreColor.SKY_BLUE,
  CoreColor.LIGHT_SKY_BLUE,
  CoreColor.CYANISH_TURQUOISE,
  CoreColor.LIGHT_AQUAMARINE,
  CoreColor.MEDIUM_AQUAMARINE,
  CoreColor.YELLOWISH_GREEN,
  CoreColor.YELLOWISH_CHARTREUSE,
  CoreColor.LIGHT_OLIVE_GREEN,
  CoreColor.LIGHT_SEA_GREEN,
  CoreColor.DARK_CYAN,
  CoreColor.LIGHT_BLUE,
  CoreColor.CORNFLOWER_BLUE,
  CoreColor.DARK_SKY_BLUE,
  CoreColor.DARK_SLATE_BLUE,
  CoreColor.BLUE_VIOLET,
  CoreColor.PEARLY_PURPLE,
  CoreColor.MEDIUM_ORCHID,
  CoreColor.LIGHT_ORCHID,
  CoreColor.LIGHT_PINK,
  CoreColor.THISTLE,
  CoreColor.PALE_LAVENDER,
  CoreColor.PALE_ROSE,
  CoreColor.SILVER_PINK,
  CoreColor.SPANISH_GRAY,
  CoreColor.DOVE_GRAY,
  CoreColor.QUARTZ_GRAY,
  CoreColor.AURO_METAL_SAURUS,
];

export const CHART_UNIT_ALPHA_COLORS: readonly string[] = CHART_UNIT_COLORS.map((color) =>
  applyAlpha(color, 0.2),
);

/** After the last colour, it begins again with the first one. */
export const getChartUnitColorByIndex = (index: number, colors = CHART_UNIT_COLORS) =>
  colors[Math.max(0, index) % colors.length] as string;
