import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { KEEP_FOCUS } from '../../../controls/keep-focus';
import { SvgContainer } from '../../../controls/SvgContainer';
import { Toolbar } from './Toolbar';

type Props = {
  onHide: () => void;
  /** Moves the toolbar. */
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** The toolbar with a button that closes it. */
export const AnimatedToolbar = ({ onHide, style }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <Animated.View style={[styles.row, style]}>
      <Toolbar />
      <Touchable
        {...KEEP_FOCUS}
        accessibilityRole="button"
        aria-label={t('shared:close')}
        hitSlop={16}
        onPress={onHide}
        style={styles.close}
      >
        <SvgContainer color={palette.legacyButtonFilledTextColor} size={11} strokeWidth={2}>
          <XOutlined />
        </SvgContainer>
      </Touchable>
    </Animated.View>
  );
};

const useStyles = createDynamicStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  close: {
    position: 'absolute',
    right: 16,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 32,
    backgroundColor: CoreColor.GRAY_300,
  },
}));
