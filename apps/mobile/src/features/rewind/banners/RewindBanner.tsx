import { useTranslation } from '@korvane/translations';
import { CachedImage, RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { Analytics, EVENTS } from '@korvane/utils';
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { TEST_IDS } from '../../../test-ids';
import type { ReviewPeriod } from '../review-period';
import { useIsReviewEmpty } from '../use-rewind-cards';
import { getGradientDirection } from './gradient-direction';

const { BANNER, BANNER_CLOSE_BUTTON } = TEST_IDS.REWIND;
const { stack, SHARE } = ROUTE.REWIND;

type Props = {
  isVisible: boolean;
  onHide: () => void;
  rewindRange?: ReviewPeriod;
  /** Where the banner is shown, for analytics. */
  source: 'dashboard' | 'settings';
  style?: StyleProp<ViewStyle>;
};

/** A banner that opens the yearly review. */
export const RewindBanner = ({ isVisible, onHide, rewindRange, source, style }: Props) => {
  const { t } = useTranslation();
  const { gradients, images } = useTheme();
  const isEmpty = useIsReviewEmpty();
  if (!isVisible || !rewindRange || isEmpty) return null;
  const open = () => {
    Analytics.log(EVENTS.REWIND_OPENED, { source });
    navigate(stack, { screen: SHARE, params: rewindRange });
  };
  return (
    <View style={style}>
      <Touchable accessibilityRole="button" onPress={open} style={styles.banner} testID={BANNER}>
        <LinearGradient
          {...gradients.rewindBannerBackgroundGradient}
          {...getGradientDirection(95.25)}
          style={StyleSheet.absoluteFill}
        />
        <CachedImage source={images.rewind.bannerCoin} style={styles.coin} />
        <LinearGradient
          {...gradients.rewindBannerForegroundGradient}
          {...getGradientDirection(90)}
          style={styles.shade}
        />
        <Typography.Headline size="small" style={styles.title}>
          {t('rewind:banner_title')}
        </Typography.Headline>
        <Typography.Headline size="medium" style={styles.text}>
          {t('rewind:banner_description')}
        </Typography.Headline>
      </Touchable>
      <Touchable
        accessibilityLabel={t('shared:close')}
        accessibilityRole="button"
        onPress={onHide}
        style={styles.close}
        testID={BANNER_CLOSE_BUTTON}
      >
        <SvgContainer color={CoreColor.WHITE} size={20}>
          <XOutlined />
        </SvgContainer>
      </Touchable>
    </View>
  );
};

const styles = RStyleSheet.create({
  // Keeps the texts away from the coin.
  banner: { gap: 4, padding: 16, paddingRight: 104, borderRadius: 4, overflow: 'hidden' },
  coin: { position: 'absolute', right: -58, bottom: -52, width: 155, height: 155 },
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 140 },
  title: { color: applyAlpha(CoreColor.WHITE, 0.5) },
  text: { color: CoreColor.WHITE },
  // Larger than the icon, so that it is easy to press.
  close: { position: 'absolute', top: 0, right: 0, padding: 12, outlineOffset: -6 },
});
