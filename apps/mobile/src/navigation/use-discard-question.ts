import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';
import { useLeave, usePreventGoBack } from './use-prevent-go-back';

type Options = {
  isUnsaved: boolean;
  /** Whether something is being saved. Until that has ended, the screen stays open. */
  isBusy?: boolean;
};

/** Asks before the user leaves the screen with unsaved input. Returns the question to render. */
export const useDiscardQuestion = ({ isUnsaved, isBusy }: Options) => {
  const { t } = useTranslation();
  const [question, ask] = useConfirmation({
    accept: useLeave(),
    acceptButtonText: t('shared:discard'),
    title: t('shared:discard_title'),
  });
  usePreventGoBack({ onGoBack: ask, isBusy, skip: !isUnsaved });
  return question;
};
