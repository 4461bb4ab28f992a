import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { runLinearLayoutAnimation } from '../../../navigation/layout-animations';
import { SvgContainer } from '../../../ui-kit/SvgContainer';

type Props = {
  /** Of the texts about portfolios. */
  titleKey: string;
  descriptionKey: string;
  icon: ReactNode;
  /** Each time it is opened. */
  onPress?: () => void;
  /** Under the description; it may close the banner. */
  renderContent?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A line above a portfolio that explains itself when it is pressed. */
export const Banner = ({
  titleKey,
  descriptionKey,
  icon,
  onPress,
  renderContent,
  style,
  testID,
}: Props) => {
  const { t } = useTranslation();
  const styles = useBannerStyles();
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    runLinearLayoutAnimation();
    setOpen(!isOpen);
    if (!isOpen) onPress?.();
  };
  return (
    <View style={[styles.banner, style]}>
      <Touchable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.9}
        onPress={toggle}
        style={styles.row}
        testID={testID}
      >
        {icon}
        <Typography adjustsFontSizeToFit numberOfLines={1} style={styles.title} weight="bold">
          {t(`dashboard:${titleKey}`)}
        </Typography>
        <Animated.View
          style={{
            transform: [{ rotate: isOpen ? '90deg' : '0deg' }],
            transitionDuration: 300,
            transitionProperty: 'transform',
          }}
        >
          <SvgContainer>
            <ChevronRightOutlined />
          </SvgContainer>
        </Animated.View>
      </Touchable>
      {isOpen && (
        <View style={styles.content}>
          <Typography size="medium">{t(`dashboard:${descriptionKey}`)}</Typography>
          {renderContent?.(toggle)}
        </View>
      )}
    </View>
  );
};

export const useBannerStyles = createDynamicStyles(({ palette }) => ({
  banner: { borderRadius: 12, backgroundColor: palette.dashboardBanner },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  title: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
}));
