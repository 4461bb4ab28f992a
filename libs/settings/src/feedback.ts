import { FeedbackType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { CREATE_FEEDBACK } from './documents/account';
import { type MessageOptions, useMessage } from './use-message';

type Options = MessageOptions & { type?: FeedbackType };

/** Sends feedback to the developers of the application. */
export const useCreateFeedback = ({ type = FeedbackType.FEEDBACK, ...outcome }: Options = {}) => {
  const { t } = useTranslation();
  const { send, sending } = useMessage(CREATE_FEEDBACK, outcome);
  return {
    creating: sending,
    async create(message: string, options?: object) {
      if (!message) return;
      const payload = { message, feedback_type: type };
      await send({ payload, successText: t('tools:feedback_success'), options });
    },
  };
};
