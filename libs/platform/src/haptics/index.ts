import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

const { Light, Medium, Heavy } = ImpactFeedbackStyle;
const { Success, Warning, Error: Failure } = NotificationFeedbackType;

const EFFECTS = {
  selection: selectionAsync,
  light: () => impactAsync(Light),
  medium: () => impactAsync(Medium),
  heavy: () => impactAsync(Heavy),
  success: () => notificationAsync(Success),
  warning: () => notificationAsync(Warning),
  error: () => notificationAsync(Failure),
};
export type HapticKind = keyof typeof EFFECTS;

/** Vibrates briefly, if the device can. Errors are ignored. */
export const vibrate = (kind: HapticKind): void => {
  EFFECTS[kind]().catch(() => {});
};
