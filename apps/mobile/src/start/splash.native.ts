import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** The device would take it away as soon as anything is drawn. */
export const keepSplash = () => {
  preventAutoHideAsync();
  setOptions({ fade: true });
};

export const hideSplash = hide;
