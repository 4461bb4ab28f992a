import { Logger } from '@korvane/utils';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { AppState } from 'react-native';

/**
 * Loads newer code whenever the user returns to the application. At its start, the phone does so by
 * itself. That code runs from the next start on, so it never interrupts the user.
 */
export const followUpdates = () => {
  // Builds for development have it switched off.
  if (!isEnabled) return;
  let isAway = false;
  AppState.addEventListener('change', (state) => {
    if (state === 'background') isAway = true;
    if (state !== 'active' || !isAway) return;
    isAway = false;
    load().catch((error) => Logger.warn(`Newer code not loaded: ${error}`));
  });
};

const load = async () => {
  const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
  if (isAvailable || isRollBackToEmbedded) await fetchUpdateAsync();
};
