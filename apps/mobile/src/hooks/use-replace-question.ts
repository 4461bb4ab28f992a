import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';

/** Asks before an edited text replaces a newer one that the user hasn't seen. */
export const useReplaceQuestion = ({ accept }: { accept: () => void }) => {
  const { t } = useTranslation();
  return useConfirmation({
    accept,
    acceptButtonText: t('activities:replace_text'),
    text: t('activities:replace_text_description'),
    title: t('activities:replace_text_title'),
  });
};
