import { useTranslation } from '@korvane/translations';
import { StyleSheet } from 'react-native';
import { BackdropComponent } from '../../../controls/BottomSheet/BackdropComponent';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import type { BackdropProps } from '../../../controls/BottomSheet/sheet-props';
import { SHADOWS } from '../../../controls/page-layout';
import type { ActionRecord, useActions } from './use-actions';

type Props = {
  actions: ReturnType<typeof useActions>;
  isOpen: boolean;
  /** Whether the post is being saved. */
  processing: boolean;
  /** The height of the headers, which stay usable. */
  top: number;
  /** `isWritingOn`: whether the text field gets the focus back. */
  close: (isWritingOn: boolean) => void;
};

/** A menu with everything that can be added to a post. */
export const BottomCardActions = ({ actions, isOpen, processing, top, close }: Props) => {
  const { t } = useTranslation();
  const { gallery, investment, security, hashtag, transaction, dashboard, gif } = actions;
  const shown: ActionRecord[] = [
    gallery,
    investment,
    security,
    hashtag,
    transaction,
    dashboard,
    gif,
  ];
  return (
    <BottomSheet
      backdropComponent={ClearBackdrop}
      classes={{ sheet: SHADOWS.HIGH }}
      onClose={() => close(true)}
      open={isOpen}
      options={shown.map(({ icon, text, onPress, disabled, focus = false, testID }) => ({
        disabled: processing || disabled,
        icon,
        onPress() {
          onPress();
          close(focus);
        },
        testID,
        text,
      }))}
      renderHeader={() => null}
      title={t('activities:add_to_post')}
      top={top}
    />
  );
};

/** Leaves the text visible. A touch closes the menu, so that the user can write. */
const ClearBackdrop = (props: BackdropProps) => (
  <BackdropComponent {...props} opacity={1} style={styles.clear} />
);

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
