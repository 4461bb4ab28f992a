import { IS_ANDROID } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import { useEffect } from 'react';
import { AppState, Linking } from 'react-native';
import { readStartLink } from '../navigation/browser';
import { openLinkedScreen } from '../navigation/linked-screen';
import { onDeepLinkCatch } from './deep-links';

let isStartLinkFollowed = false;

/** Only once: the link may have caused an error, after which all components are mounted again. */
const followStartLink = async () => {
  if (isStartLinkFollowed) return;
  isStartLinkFollowed = true;
  const url = await readStartLink();
  // Let the browser paint the first screens before the linked one is drawn.
  await sleep(0);
  if (url) await onDeepLinkCatch(url);
  openLinkedScreen();
};

/** Opens the link that started the application, and each later one. */
const useDeepLinking = () =>
  useEffect(() => {
    followStartLink().catch(Logger.error);
    const subscription = Linking.addEventListener('url', ({ url }) => onDeepLinkCatch(url));
    return () => {
      subscription.remove();
      // Android may close the screens and keep the code running. Then the next link is a start
      // link, too.
      if (IS_ANDROID && AppState.currentState === 'background') isStartLinkFollowed = false;
    };
  }, []);

export const DeepLinkListener = () => {
  useDeepLinking();
  return null;
};
