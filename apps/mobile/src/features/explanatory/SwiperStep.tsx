import { type TextKey, useTranslation } from '@korvane/translations';
import { browserStyle, createDynamicStyles, Typography } from '@korvane/ui-kit';
import {
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  label: TextKey;
  subtitle?: TextKey;
  image: ImageSourcePropType;
  resizeMode?: ImageResizeMode;
  /** The style of the picture's area. */
  style?: StyleProp<ViewStyle>;
};

/** The part of the picture that is designed to lie under the status bar. */
const UNDER_STATUS_BAR = 50;
/** The pictures' ratio of width to height. On a short screen, the lower edge is cut off. */
const RATIO = 5 / 7;

/** A picture with a headline and a text. */
export const SwiperStep = ({ label, subtitle, image, resizeMode = 'stretch', style }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.step}>
      <View style={[styles.area, style]}>
        <Image
          resizeMode={resizeMode}
          source={image}
          style={[styles.picture, { aspectRatio: RATIO, marginTop: top - UNDER_STATUS_BAR }]}
        />
      </View>
      <View style={styles.words}>
        <Typography.Headline align="center" headingLevel={1} size="large" style={BALANCED}>
          {t(label)}
        </Typography.Headline>
        {subtitle && (
          <Typography align="center" style={BALANCED}>
            {t(subtitle)}
          </Typography>
        )}
      </View>
    </View>
  );
};

/** Avoids a last line with a single word in browsers. */
const BALANCED = browserStyle({ textWrap: 'balance' });

const useStyles = createDynamicStyles(({ palette }) => ({
  step: { flex: 1 },
  // Shrinks if the texts need more space.
  area: {
    flexBasis: '70%',
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: palette.explanatoryBackground,
  },
  picture: { flexGrow: 1, flexShrink: 0, width: '100%', height: 'auto' },
  // Leaves space for the pagination dots at the lower edge.
  words: { flexGrow: 1, gap: 8, paddingTop: 24, paddingBottom: 46, paddingHorizontal: 24 },
}));
