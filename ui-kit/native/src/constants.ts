export { applyAlpha } from './colors/apply-alpha';
export {
  CHART_UNIT_ALPHA_COLORS,
  CHART_UNIT_COLORS,
  getChartUnitColorByIndex,
} from './colors/chart-colors';
export { CoreColor } from './colors/core-color';
export {
  BUTTON_COLOR,
  BUTTON_CONTENT_ALIGN,
  BUTTON_SIZE,
  BUTTON_TYPE,
  buttonSizeToSpinnerSize,
} from './ui-kit/Button/values';
export { PERFORMANCE_VALUE_SIZES } from './ui-kit/PerformanceValue';
export { PROGRESS_BAR_COLORS } from './ui-kit/ProgressBar/styles';
export {
  BORDER_GLOW_SIZE,
  GLOW_ICON_RATIO,
  INNER_GLOW_SIZE,
} from './ui-kit/ShinyButton/glow-geometry';
export { SPINNER_SIZE } from './ui-kit/Spinner/Spinner';
export {
  NUMBERED_TAG_SIZE,
  TAG_COLORS,
  TYPOGRAPHY_SIZE_BY_NUMBERED_TAG_SIZE,
} from './ui-kit/Tag/values';
export {
  TYPOGRAPHY_ALIGNS,
  TYPOGRAPHY_COLORS,
  TYPOGRAPHY_SIZES,
  TYPOGRAPHY_TRANSFORMS,
  TYPOGRAPHY_WEIGHTS,
} from './ui-kit/Typography/values';
export { ColorVariant, Size } from './variants';
