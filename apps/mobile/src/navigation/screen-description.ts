import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/** One screen of a stack; further fields go to the navigator as they are. */
export type ScreenDescription = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows the parameters of its own route
  component: ComponentType<any>;
  options?: NativeStackNavigationOptions;
  /** Its translation becomes the title of the header. */
  i18nTitleKey?: string;
  initialParams?: object;
};
