import { type TypedDocumentNode, useQueryClient } from '@korvane/query';
import { type TextKey, useTranslation } from '@korvane/translations';
import { Analytics, Toast } from '@korvane/utils';
import { useActivityControlsContext } from '../vocabulary/controls-context';
import { getPostAnalyticAttributes } from './activity-attributes';
import { changeActivity } from './change-activity';

interface Step {
  mutation: TypedDocumentNode<unknown, { code: string }>;
  successKey: TextKey;
  event: string;
}

interface Mark {
  field: 'bookmarked' | 'pinned';
  set: Step;
  unset: Step;
}

/** Toggles a flag of the post whose menu is open. */
export const useToggledMark = ({ field, set, unset }: Mark, onDone?: () => void) => {
  const { activity, close, code } = useActivityControlsContext();
  const { t } = useTranslation();
  const client = useQueryClient();

  return async () => {
    const isSet = Boolean(activity[field]);
    const { event, mutation, successKey } = isSet ? unset : set;
    close();
    try {
      const outcome = { [field]: !isSet };
      await changeActivity(client, { mutation, outcome, variables: { code } });
    } catch {
      return;
    }
    onDone?.();
    Toast.success({ text: t(successKey) });
    Analytics.log(event, getPostAnalyticAttributes(activity));
  };
};
