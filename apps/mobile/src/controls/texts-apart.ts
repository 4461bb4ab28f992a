import type { ViewProps } from 'react-native';

/**
 * Props of a container with a `testID` on a scrolling page. Without them, Android reads all texts in
 * it as one. A fault of React Native: https://github.com/facebook/react-native/issues/42359
 */
export const TEXTS_APART: ViewProps = { importantForAccessibility: 'no' };
