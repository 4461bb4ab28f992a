import { useTranslation } from '@korvane/translations';
import { EVENTS, useConfirmation } from '@korvane/utils';
import { capitalize } from 'es-toolkit/string';
import { PIN_ACTIVITY, UNPIN_ACTIVITY } from '../documents/activities';
import { useActivityControlsContext } from '../vocabulary/controls-context';
import { useToggledMark } from './use-toggled-mark';

/** Pins a post after a confirmation, because it replaces the pinned one. Unpinning needs none. */
export const usePinActivity = (pinCallback?: () => void) => {
  const { activity } = useActivityControlsContext();
  const { t } = useTranslation();
  const togglePinned = useToggledMark(
    {
      field: 'pinned',
      set: {
        mutation: PIN_ACTIVITY,
        successKey: 'activities:pin_success',
        event: EVENTS.POST_PINNED,
      },
      unset: {
        mutation: UNPIN_ACTIVITY,
        successKey: 'activities:unpin_success',
        event: EVENTS.POST_UNPINNED,
      },
    },
    pinCallback,
  );
  const [dialog, ask] = useConfirmation({
    title: t('activities:pin_confirm_title'),
    text: t('activities:pin_confirm_description'),
    acceptButtonText: t('activities:pin_accept'),
    buttonText: capitalize(t('shared:close')),
    accept: togglePinned,
  });
  return [dialog, activity.pinned ? togglePinned : ask] as const;
};
