/*
 * Renders a title, a formatted score and a progress bar, with the text and the bar both based on
 * the same score and maximum.
 */
import { useTranslation } from '@korvane/translations';
import { ProgressBar, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { View } from 'react-native';
import { formatMark } from './analysis-texts';

/**
 * A score of 6.3 with the default maximum of 10 fills 63 percent. A missing score leaves the bar
 * empty and the text as "/10".
 */
type Props = { title: string; score: number | Nullish; most?: number; size?: 'large' | 'hero' };

/** A score and its maximum, as text and as a bar. */
export const Mark = ({ title, score, most = 10, size = 'large' }: Props) => {
  const { language } = useTranslation().i18n;
  return (
    <View style={styles.mark}>
      <Typography color="secondary" numberOfLines={2} size="medium" weight="bold">
        {title}
      </Typography>
      <Typography.Numeric size={size}>{formatMark(score, most, language)}</Typography.Numeric>
      <ProgressBar percent={((score ?? 0) / most) * 100} />
    </View>
  );
};

const styles = RStyleSheet.create({ mark: { gap: 8 } });
