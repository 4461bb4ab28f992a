import { DividendType } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  type: Exclude<DividendType, typeof DividendType.PAID>;
  style?: StyleProp<ViewStyle>;
};

const COLORS = {
  [DividendType.ANNOUNCED]: { text: 'tagTextGray', background: 'tagBackgroundGray' },
  [DividendType.ESTIMATED]: { text: 'tagTextViolet', background: 'tagBackgroundViolet' },
} as const;

/** Marks a dividend that hasn't been paid yet. */
export const Badge = ({ type, style }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const { text, background } = COLORS[type];
  return (
    <View style={[styles.badge, { backgroundColor: palette[background] }, style]}>
      <Typography
        adjustsFontSizeToFit
        numberOfLines={1}
        size="medium"
        style={{ color: palette[text] }}
      >
        {t(`dashboard:${type}`)}
      </Typography>
    </View>
  );
};

const styles = RStyleSheet.create({
  badge: { alignSelf: 'flex-start', marginBottom: 8, paddingHorizontal: 8, borderRadius: 4 },
});
