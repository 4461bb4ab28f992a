import { useTranslation } from '@korvane/translations';
import { ProgressBar, RStyleSheet, Typography } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { LevelBadge } from './LevelBadge';
import type { Level } from './levels';
import { ReferralViewContainer } from './ReferralViewContainer';

type Props = Pick<Level, 'image' | 'label' | 'stepLimit'> & { successInvites: number };

/** A locked level with the progress towards it. */
export const Locked = ({ image, label, stepLimit, successInvites }: Props) => {
  const { t } = useTranslation();
  const reached = `${successInvites}/${stepLimit}`;
  return (
    <ReferralViewContainer
      bottom={
        <>
          <Bold
            boldProps={{ style: styles.text }}
            count={stepLimit - successInvites}
            i18nKey="referral:you_need_more"
            parentProps={{ align: 'center', style: styles.text }}
          />
          <View style={styles.count}>
            <Typography style={styles.dimmed}>{t('referral:referrals')}</Typography>
            <Typography style={styles.dimmed}>{reached}</Typography>
          </View>
          <ProgressBar
            label={t('referral:referrals')}
            percent={(successInvites / stepLimit) * 100}
          />
        </>
      }
      topContent={
        <Typography.Headline align="center" size="medium" style={styles.reward}>
          {label}
        </Typography.Headline>
      }
      topImage={<LevelBadge image={image} size={132} />}
    />
  );
};

const styles = RStyleSheet.create({
  text: { color: CoreColor.WHITE },
  // On low phones, the image shrinks instead.
  reward: { flexShrink: 0, color: CoreColor.WHITE },
  dimmed: { color: applyAlpha(CoreColor.WHITE, 0.5) },
  count: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12, marginBottom: 8 },
});
