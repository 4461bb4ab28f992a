import { useInstrumentViewTracker as useFirstView } from '@korvane/instruments';
import { useDynamicEffect } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';

/** Counts a visit to the page, and each return to it. */
export const useInstrumentViewTracker = (...page: Parameters<typeof useFirstView>) => {
  const isFocused = useIsFocused();
  const { trackView } = useFirstView(...page);
  const track = () => {
    if (isFocused) trackView();
  };
  useDynamicEffect(track, [isFocused]);
  useForegroundTransition(track, EVERY_RETURN);
};
