import { useCreateFeedback } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { FeedbackForm } from './FeedbackForm';

type Controls = { close: () => void };
type Options = { title?: string; renderContent?: (controls: Controls) => ReactNode };

/** A sheet with a feedback form, and functions that open and close it. */
export const useFeedback = ({
  title,
  renderContent = renderSender,
}: Options = {}): [sheet: ReactElement, open: () => void, close: () => void] => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const sheet = (
    <BottomSheet onClose={close} open={isOpen} title={title || t('tools:feedback')}>
      {renderContent({ close })}
    </BottomSheet>
  );
  return [sheet, open, close];
};

const renderSender = (controls: Controls) => <Sender {...controls} />;

const Sender = ({ close }: Controls) => {
  const [text, setText] = useState('');
  // The answer may arrive after the user has reopened the sheet and started another text.
  const isAsSentRef = useRef(false);
  const { create, creating } = useCreateFeedback({
    notifications: true,
    // After a failure, the sheet stays open and keeps the text.
    onSuccess() {
      if (isAsSentRef.current) close();
    },
  });
  return (
    <FeedbackForm
      loading={creating}
      onChange={(next) => {
        isAsSentRef.current = false;
        setText(next);
      }}
      onPress={() => {
        isAsSentRef.current = true;
        create(text);
      }}
      value={text}
    />
  );
};
