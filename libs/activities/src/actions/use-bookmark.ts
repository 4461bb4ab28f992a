import { EVENTS } from '@korvane/utils';
import { BOOKMARK_ACTIVITY, DELETE_BOOKMARK_ACTIVITY } from '../documents/activities';
import { useToggledMark } from './use-toggled-mark';

export const useBookmark = () =>
  useToggledMark({
    field: 'bookmarked',
    set: {
      mutation: BOOKMARK_ACTIVITY,
      successKey: 'activities:bookmark_success',
      event: EVENTS.POST_BOOKMARKED,
    },
    unset: {
      mutation: DELETE_BOOKMARK_ACTIVITY,
      successKey: 'activities:unbookmark_success',
      event: EVENTS.POST_UNBOOKMARKED,
    },
  });
