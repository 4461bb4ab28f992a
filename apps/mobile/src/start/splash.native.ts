import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** By default, the device hides the splash screen as soon as anything is drawn. */
export const keepSplash = () => {
  preventAutoHideAsync();
  setOptions({ fade: true });
};

export const hideSplash = hide;
