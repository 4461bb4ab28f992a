import { addScreenshotListener } from 'expo-screen-capture';

/** Calls the listener when the user takes a screenshot. Returns a function that removes it. */
export const onScreenshot = (listener: () => void): (() => void) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
