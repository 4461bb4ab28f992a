import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { Confirmation, ConfirmationOptions } from '@korvane/utils';
import { useId, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../test-ids';
import { Bold } from '../ui-kit/Bold';
import { useBottomSheetControllers } from '../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { LaterSheet } from './LaterSheet';

/** Asks in a sheet. Every way of closing it means no. */
export const useConfirmation = ({
  accept,
  cancel,
  title,
  text,
  buttonText,
  acceptButtonText,
}: ConfirmationOptions): Confirmation => {
  const { t } = useTranslation();
  const textId = useId();
  const [isOpen, open, close] = useBottomSheetControllers();
  // A busy device may hand over a second press when the first has answered already.
  const isAsking = useRef(isOpen);
  useLayoutEffect(() => {
    isAsking.current = isOpen;
  });
  const closeAnd = (answer?: () => void) => () => {
    if (!isAsking.current) return;
    isAsking.current = false;
    close();
    answer?.();
  };
  const dialog = (
    <LaterSheet
      buttonText={buttonText || t('shared:back')}
      describedBy={textId}
      onClose={closeAnd(cancel)}
      open={isOpen}
      title={title ?? t('shared:confirm')}
    >
      <View id={textId}>
        <Question text={text} />
      </View>
      <Button
        onPress={closeAnd(accept)}
        size="hero"
        style={styles.button}
        testID={TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON}
      >
        {acceptButtonText || t('shared:delete')}
      </Button>
    </LaterSheet>
  );
  return [dialog, open, close, isOpen];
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
