import { useGetReferrals } from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { ShinyButtonColored } from '../../../components/ShinyButtonColored';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import { TEST_IDS } from '../../../test-ids';
import { ReferralLevels } from './ReferralLevels';
import { useReferralShare } from './use-referral-share';

/**
 * Explains the referral programme, shows the member's level, and has the button to invite friends.
 */
const Referral = () => {
  const { t } = useTranslation();
  const { successInvites } = useGetReferrals();
  const [invite, isWaiting] = useReferralShare();
  return (
    <Page hasNavigation style={styles.page}>
      <Typography.Headline headingLevel={2} size="large">
        {t('referral:program_header')}
      </Typography.Headline>
      <Typography style={styles.explanation}>{t('referral:program_subheader')}</Typography>
      <ReferralLevels successInvites={successInvites} />
      <ShinyButtonColored
        block
        iconStart={<ShareOutlined />}
        loading={isWaiting}
        onPress={invite}
        size="hero"
        testID={TEST_IDS.REFERRAL_SCREEN.SHARE_CTA}
      >
        {t('referral:program_cta')}
      </ShinyButtonColored>
    </Page>
  );
};

export const ReferralScreen = makeScreen(Referral);

const styles = RStyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  explanation: { marginTop: 8, marginBottom: 16 },
});
