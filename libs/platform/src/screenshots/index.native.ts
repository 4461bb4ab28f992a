import { addScreenshotListener } from 'expo-screen-capture';

/** Calls back whenever somebody takes a picture of the screen. */
export const onScreenshot = (listener: () => void): (() => void) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
