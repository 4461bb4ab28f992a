import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { ConfirmAlert } from '../ConfirmAlert';
import { useFeedback } from '../sheets/use-feedback';
import { AppReview } from './app-review';
import { rate } from './rate';

const { APP_REVIEW_YES_NO_PROMPT_ACCEPTED, APP_REVIEW_YES_NO_PROMPT_VIEWED } = Analytics.EVENTS;

/** Sends satisfied users to the app store, and offers the others a feedback form. */
export const ReviewQuestion = () => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(true);
  const [feedback, openFeedback] = useFeedback();
  useEffect(() => Analytics.log(APP_REVIEW_YES_NO_PROMPT_VIEWED), []);

  const answer = (accepted: boolean) => {
    setIsOpen(false);
    if (accepted) rate(true);
    else {
      openFeedback();
      AppReview.instance().markAsRejected();
    }
    Analytics.log(APP_REVIEW_YES_NO_PROMPT_ACCEPTED, { accepted });
  };
  return (
    <>
      <ConfirmAlert
        acceptButtonText={t('shared:yes')}
        acceptColor="link"
        cancelButtonText={t('shared:not_really')}
        handleBackPress={() => setIsOpen(false)}
        onAccept={() => answer(true)}
        onCancel={() => answer(false)}
        open={isOpen}
        title={t('review:title')}
      />
      {feedback}
    </>
  );
};
