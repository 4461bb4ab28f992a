import type { TextKey } from '@korvane/translations';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own parameters
type Screen = ComponentType<any>;

type Content =
  | { component: Screen; getComponent?: never }
  /** With `require` inside, the code of the screen runs only when it is opened. */
  | { component?: never; getComponent: () => Screen };

/** One screen of a stack. The navigator gets all fields as props. */
export type ScreenDescription = Content & {
  name: string;
  options?: NativeStackNavigationOptions;
  /** Its translation becomes the title of the header. */
  i18nTitleKey?: TextKey;
  initialParams?: object;
  /** For a screen that shows one item of many: see `identifyBy`. */
  getId?: (route: { params?: object }) => string;
};
