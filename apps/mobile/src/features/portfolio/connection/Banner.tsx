/*
 * Renders a pressable row with an icon and a title, and below it, while open, a description with
 * optional extra content. Whether it is open is local state that starts as closed. One `toggle`
 * serves both the row and the function given to `renderContent`.
 */
import { type TextName, useTranslation } from '@korvane/translations';
import { Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { MovingView } from '../../../controls/MovingView';
import { SvgContainer } from '../../../controls/SvgContainer';
import { runLinearLayoutAnimation } from '../../../navigation/layout-animations';
import { BannerHead, useBannerStyles } from './BannerHead';

type Props = {
  /**
   * Keys without their namespace: 'updates_TR_title' is looked up as 'dashboard:updates_TR_title'.
   */
  titleKey: TextName<'dashboard'>;
  descriptionKey: TextName<'dashboard'>;
  icon: ReactNode;
  /** Called each time the banner is opened. */
  onPress?: () => void;
  portfolio?: string;
  /** Rendered below the description. It gets a function that closes the banner. */
  renderContent?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A banner above a portfolio; a press shows or hides its description. */
export const Banner = ({
  titleKey,
  descriptionKey,
  icon,
  onPress,
  portfolio,
  renderContent,
  style,
  testID,
}: Props) => {
  const { t } = useTranslation();
  const styles = useBannerStyles();
  const [isOpen, setOpen] = useState(false);
  // Can be handed out as the closing function, because the content that receives it is rendered
  // only while the banner is open.
  const toggle = () => {
    // Has to precede the state change, so that the layout change that follows is animated.
    runLinearLayoutAnimation();
    setOpen(!isOpen);
    // `isOpen` still has its value from before the press: false means that the banner is opening,
    // so closing it never calls `onPress`.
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
        <BannerHead portfolio={portfolio} title={t(`dashboard:${titleKey}`)} />
        <MovingView
          style={{
            transform: [{ rotate: isOpen ? '90deg' : '0deg' }],
            transitionDuration: 300,
            transitionProperty: 'transform',
          }}
        >
          <SvgContainer>
            <ChevronRightOutlined />
          </SvgContainer>
        </MovingView>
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
