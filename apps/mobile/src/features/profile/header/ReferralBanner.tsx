import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { Analytics, EVENTS } from '@korvane/utils';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

const { REFERRAL, stack } = ROUTE.SETTINGS;

/** Tells members on their own profile what they get for inviting friends. */
export const ReferralBanner = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const styles = useStyles();
  const open = () => {
    Analytics.log(EVENTS.REFERRAL_BANNER_CLICKED, { source: 'profile' });
    navigate(stack, { screen: REFERRAL });
  };
  return (
    <Touchable
      accessibilityRole="button"
      onPress={open}
      style={styles.banner}
      testID={TEST_IDS.PROFILE_SCREEN.REFERRAL_BANNER}
    >
      <Typography.Headline size="small" style={styles.text}>
        {t('referral:invite_friend_referral_info')}
      </Typography.Headline>
      <SvgContainer>
        <ChevronRightOutlined />
      </SvgContainer>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 63,
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: palette.referralBackground,
  },
  text: { flex: 1 },
}));
