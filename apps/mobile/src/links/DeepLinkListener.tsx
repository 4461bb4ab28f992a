import { IS_ANDROID } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import { useEffect } from 'react';
import { AppState, Linking } from 'react-native';
import { readStartLink } from '../navigation/browser';
import { openLinkedScreen } from '../navigation/linked-screen';
import { onDeepLinkCatch } from './deep-links';

let isStartLinkFollowed = false;

/** Not again when the screens are drawn anew after a failure, which the link may have caused. */
const followStartLink = async () => {
  if (isStartLinkFollowed) return;
  isStartLinkFollowed = true;
  const url = await readStartLink();
  // The first screens have just been drawn, and a browser wants its turn.
  await sleep(0);
  if (url) await onDeepLinkCatch(url);
  openLinkedScreen();
};

/** Follows the link that started the application, and each that arrives while it runs. */
const useDeepLinking = () =>
  useEffect(() => {
    followStartLink().catch(Logger.error);
    const subscription = Linking.addEventListener('url', ({ url }) => onDeepLinkCatch(url));
    return () => {
      subscription.remove();
      // Android may close the screens and keep the code running: the next link starts them again.
      if (IS_ANDROID && AppState.currentState === 'background') isStartLinkFollowed = false;
    };
  }, []);

export const DeepLinkListener = () => {
  useDeepLinking();
  return null;
};
