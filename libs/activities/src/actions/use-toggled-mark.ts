import { type TypedDocumentNode, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { useActivityControlsContext } from '../vocabulary/controls-context';
import { getPostAnalyticAttributes } from './activity-attributes';
import { changeActivity } from './change-activity';

interface Step {
  mutation: TypedDocumentNode<unknown, { code: string }>;
  successKey: string;
  event: string;
}

interface Mark {
  field: 'bookmarked' | 'pinned';
  set: Step;
  unset: Step;
}

/** Sets or takes away a mark of the post whose menu is open. */
export const useToggledMark = ({ field, set, unset }: Mark, onDone?: () => void) => {
  const { activity, close, code } = useActivityControlsContext();
  const { t } = useTranslation('activities');
  const client = useQueryClient();

  return async () => {
    const { event, mutation, successKey } = activity[field] ? unset : set;
    close();
    try {
      await changeActivity(client, { mutation, variables: { code } });
    } catch (error) {
      Logger.error(error);
      return;
    }
    onDone?.();
    Toast.success({ text: t(successKey) });
    Analytics.log(event, getPostAnalyticAttributes(activity));
  };
};
