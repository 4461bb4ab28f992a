import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';

type Props = {
  backgroundColor?: ColorValue;
  /** Size of the icon. */
  size?: number;
  /** Text of the badge. */
  text?: string;
  classes?: { container?: StyleProp<ViewStyle> };
};

/** An icon for a received message. */
export const InfoIcon = ({
  backgroundColor = CoreColor.GRAY_100,
  size = 32,
  text = '1',
  classes,
}: Props) => {
  const styles = useStyles();
  return (
    <View aria-hidden style={[styles.container, { backgroundColor }, classes?.container]}>
      <SvgContainer color={CoreColor.BLACK} size={size}>
        <SendOutlined />
      </SvgContainer>
      <View style={styles.badge}>
        <Typography.Headline size="medium" style={styles.text}>
          {text}
        </Typography.Headline>
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderRadius: 16,
  },
  badge: {
    position: 'absolute',
    top: -16.5,
    right: -16.5,
    alignItems: 'center',
    justifyContent: 'center',
    width: 37,
    height: 37,
    borderRadius: 37,
    backgroundColor: palette.notificationsIndicatorColor,
  },
  text: { color: CoreColor.WHITE },
}));
