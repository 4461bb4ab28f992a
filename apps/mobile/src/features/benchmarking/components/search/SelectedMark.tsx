/*
 * Draws a check icon in a filled circle, hidden from accessibility services; the parent decides
 * whether it is shown.
 */
import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../../controls/SvgContainer';

/** Marks a chosen item. Screen readers read the state of its checkbox instead. */
export const SelectedMark = () => {
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.mark}>
      <SvgContainer color={palette.textContrast} size={12} strokeWidth={2}>
        <CheckOutlined />
      </SvgContainer>
    </View>
  );
};

/**
 * The radius is half of the width, which makes a circle. The icon of 12 in a circle of 20 leaves 4
 * on each side.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: palette.linkActive,
  },
}));
