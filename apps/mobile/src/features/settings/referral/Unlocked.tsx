import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { LevelBadge } from './LevelBadge';
import type { Level } from './levels';
import { ReferralViewContainer } from './ReferralViewContainer';

/** A level that was reached, with its reward. */
export const Unlocked = ({ freePeriod, image }: Pick<Level, 'freePeriod' | 'image'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <ReferralViewContainer
      bottom={
        <>
          <View style={styles.state}>
            <Typography.Headline size="medium" style={styles.dimmed}>
              {t('referral:unlocked')}
            </Typography.Headline>
            <View style={styles.mark}>
              <SvgContainer color={CoreColor.WHITE} size={12} strokeWidth={2}>
                <CheckOutlined />
              </SvgContainer>
            </View>
          </View>
          <Typography align="center" style={styles.period} weight="bold">
            {freePeriod}
          </Typography>
        </>
      }
      topImage={<LevelBadge image={image} size={214} />}
    />
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  dimmed: { color: applyAlpha(CoreColor.WHITE, 0.5) },
  mark: {
    padding: 4,
    borderRadius: 10,
    backgroundColor: applyAlpha(palette.textSecondary, 0.25),
  },
  // White, because the card is dark in both themes.
  period: { marginTop: 8, fontSize: 22, lineHeight: 28, color: CoreColor.WHITE },
}));
