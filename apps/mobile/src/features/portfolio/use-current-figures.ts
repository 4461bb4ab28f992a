import { useLookAgain, useRefreshPortfolios } from '@korvane/portfolio';
import { Logger, runAfterInteractions } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { EVERY_RETURN } from '../../hooks/use-foreground-transition';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';

/**
 * Corrects the figures of a screen that "Show more" opens: after a change on another device, when the
 * screen is opened or the user returns to it, and when a new day begins.
 */
export const useCurrentFigures = (uuid: string) => {
  const refreshPortfolios = useRefreshPortfolios();
  const lookAgain = useLookAgain(uuid);
  useEffect(() => runAfterInteractions(lookAgain), [lookAgain]);
  useRefetchWhenReopened(useIsFocused(), lookAgain);
  useRefetchFromBackgroundWhenConnected(lookAgain, EVERY_RETURN);
  useRefetchOnNewDay(() => void refreshPortfolios([uuid]).catch(Logger.error));
};
