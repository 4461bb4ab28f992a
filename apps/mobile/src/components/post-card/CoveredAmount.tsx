/*
 * Draws a toggle that holds no state: the parent owns `covered` and must change it in
 * `toggleCovered`.
 */
import { useTranslation } from '@korvane/translations';
import { Button, useTheme } from '@korvane/ui-kit';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';

type Props = { covered: boolean; toggleCovered: () => void; style?: StyleProp<ViewStyle> };

/** A button that hides or shows the amount of a transaction for the readers of a post. */
export const CoveredAmount = ({ covered, toggleCovered, style }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // Icon and text name what a press will do, not the current state: while `covered` is true, the
  // button shows the open eye and offers to show the amount.
  return (
    <Button
      iconStart={covered ? <EyeOutlined /> : <EyeOffOutlined />}
      onPress={toggleCovered}
      size="small"
      style={style}
      testID={TEST_IDS.POST.TRANSACTION.TOGGLE_COVERED}
      textStyle={{ color: palette.linkActive }}
      type="plaintext"
    >
      {t(covered ? 'activities:show_total_amount' : 'activities:hide_total_amount')}
    </Button>
  );
};
