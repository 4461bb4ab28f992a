import type { TextKey } from '@korvane/translations';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen knows the parameters of its own route
type Screen = ComponentType<any>;

type Content =
  | { component: Screen; getComponent?: never }
  /** With `require` inside, the screen's code doesn't run before the screen is opened. */
  | { component?: never; getComponent: () => Screen };

/** One screen of a stack; further fields go to the navigator as they are. */
export type ScreenDescription = Content & {
  name: string;
  options?: NativeStackNavigationOptions;
  /** Its translation becomes the title of the header. */
  i18nTitleKey?: TextKey;
  initialParams?: object;
  /** What it shows, where that differs: see `identifyBy`. */
  getId?: (route: { params?: object }) => string;
};
