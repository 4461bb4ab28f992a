import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import type { ReactElement } from 'react';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { ListItem } from '../../controls/ListItem';
import { TEST_IDS } from '../../test-ids';

interface Options {
  onDiscard: () => void;
  /** Without it, the text can't be kept as a draft. */
  onDraft?: () => void;
}

type DraftConfirmation = [
  sheet: ReactElement,
  open: () => void,
  state: { close: () => void; isOpen: boolean },
];

/** Asks whether an unsent text should be kept or discarded. */
export const useConfirmDraftForm = ({ onDiscard, onDraft }: Options): DraftConfirmation => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const closeAnd = (answer: () => void) => () => {
    close();
    answer();
  };
  const sheet = (
    <BottomSheet
      onClose={close}
      open={isOpen}
      title={t('shared:discard_title')}
      withCloseButton={false}
    >
      <ListItem
        icon={<TrashOutlined />}
        label={t('shared:discard')}
        onPress={closeAnd(onDiscard)}
        testID={TEST_IDS.DRAFT_FORM.DISCARD}
        withChevron={false}
      />
      {onDraft && (
        <ListItem
          icon={<EditOutlined />}
          label={t('shared:save_draft')}
          onPress={closeAnd(onDraft)}
          testID={TEST_IDS.DRAFT_FORM.SAVE}
          withChevron={false}
        />
      )}
      <Button block onPress={close} size="hero" style={styles.cancel}>
        {t('shared:cancel')}
      </Button>
    </BottomSheet>
  );
  return [sheet, open, { close, isOpen }];
};

const styles = RStyleSheet.create({ cancel: { marginTop: 20 } });
