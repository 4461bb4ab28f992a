import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { InfoOutlined } from '@korvane/ui-kit/icons/InfoOutlined';
import type { ReactNode } from 'react';
import type { ColorValue, Insets, StyleProp, ViewStyle } from 'react-native';
import { BottomSheet } from '../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../controls/SvgContainer';
import { TEST_IDS } from '../test-ids';

type Props = {
  title: string;
  /** The explanation. */
  children: ReactNode;
  size?: number;
  iconColor?: ColorValue;
  iconStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets | number;
};

/** An icon that opens a sheet with an explanation. */
export const InfoHelper = ({
  title,
  children,
  size = 16,
  iconColor,
  iconStyle,
  hitSlop = 10,
}: Props) => {
  const [isOpen, open, close] = useBottomSheetControllers();
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-label={title}
        hitSlop={hitSlop}
        onPress={open}
        style={iconStyle}
        testID={TEST_IDS.SECURITY_DETAILS.DIVIDENDS_TAB.GROWTH_INFO}
      >
        <SvgContainer color={iconColor} size={size}>
          <InfoOutlined />
        </SvgContainer>
      </Touchable>
      <BottomSheet onClose={close} open={isOpen} title={title}>
        <Typography>{children}</Typography>
      </BottomSheet>
    </>
  );
};

/** For an icon after a text. */
export const INFO_HELPER_FLOAT_TEXT_STYLE = RStyleSheet.create({
  icon: { marginLeft: 5, top: -2 },
}).icon;
