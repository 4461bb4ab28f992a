import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, SlidingIn, Typography } from '@korvane/ui-kit';
import type { ConfirmationOptions } from '@korvane/utils';
import { useId } from 'react';
import { View } from 'react-native';
import { Bold } from '../../controls/Bold';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { SLIDE_MS } from '../../controls/BottomSheet/sheet-state';
import { TEST_IDS } from '../../test-ids';

type Props = Omit<ConfirmationOptions, 'accept' | 'cancel'> & {
  open: boolean;
  onAccept: () => void;
  onClose: () => void;
};

/** After this time, the sheet is at rest. It begins to move a moment after it was rendered. */
const MOTION_MS = SLIDE_MS + 50;

export const ConfirmationSheet = ({
  acceptButtonText,
  buttonText,
  onAccept,
  onClose,
  open,
  text,
  title,
}: Props) => {
  const { t } = useTranslation();
  const textId = useId();
  return (
    <BottomSheet
      buttonText={buttonText || t('shared:back')}
      describedBy={textId}
      onClose={onClose}
      open={open}
      title={title ?? t('shared:confirm')}
    >
      <View id={textId}>
        <Question text={text} />
      </View>
      {/* Nobody answers a question without reading it. */}
      <SlidingIn duration={MOTION_MS}>
        <Button
          onPress={onAccept}
          size="hero"
          style={styles.button}
          testID={TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON}
        >
          {acceptButtonText || t('shared:delete')}
        </Button>
      </SlidingIn>
    </BottomSheet>
  );
};

const Question = ({ text }: Pick<ConfirmationOptions, 'text'>) => {
  const { t } = useTranslation();
  if (typeof text === 'function') {
    const { i18nKey, values } = text();
    return <Bold i18nKey={toUncheckedKey(i18nKey)} values={values} />;
  }
  return <Typography weight="bold">{text || t('shared:are_you_sure')}</Typography>;
};

const styles = RStyleSheet.create({ button: { marginTop: 40 } });
