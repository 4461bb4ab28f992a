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
} from './components/Button/values';
export { PERFORMANCE_VALUE_SIZES } from './components/PerformanceValue';
export { PROGRESS_BAR_COLORS } from './components/ProgressBar/styles';
export {
  BORDER_GLOW_SIZE,
  GLOW_ICON_RATIO,
  INNER_GLOW_SIZE,
} from './components/ShinyButton/glow-geometry';
export { SPINNER_SIZE } from './components/Spinner/Spinner';
export {
  NUMBERED_TAG_SIZE,
  TAG_COLORS,
  TYPOGRAPHY_SIZE_BY_NUMBERED_TAG_SIZE,
} from './components/Tag/values';
export {
  TYPOGRAPHY_ALIGNS,
  TYPOGRAPHY_COLORS,
  TYPOGRAPHY_SIZES,
  TYPOGRAPHY_TRANSFORMS,
  TYPOGRAPHY_WEIGHTS,
} from './components/Typography/values';
export { ColorVariant, Size } from './variants';
