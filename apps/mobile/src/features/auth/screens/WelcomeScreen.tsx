import { REFERRAL_MEDIUM, setReferralCodeToCookie } from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { StarFilled } from '@korvane/ui-kit/icons/StarFilled';
import { useEffect } from 'react';
import { View } from 'react-native';
import { FormPage } from '../../../components/FormPage';
import { SvgContainer } from '../../../controls/SvgContainer';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { HelpMessage } from '../parts/HelpMessage';
import { Logo } from '../parts/Logo';
import { SocialButtons } from '../social/SocialButtons';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.AUTH.WELCOME]: Props;
  }
}

/** The parameters of an invitation's link. */
type Props = { utm_medium?: string; utm_campaign?: string };

const STARS = [1, 2, 3, 4, 5];

const Welcome = ({ utm_medium, utm_campaign }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();

  useEffect(() => {
    if (utm_medium === REFERRAL_MEDIUM && utm_campaign) setReferralCodeToCookie(utm_campaign);
  }, [utm_medium, utm_campaign]);

  return (
    <FormPage style={styles.page} testID={TEST_IDS.SCREENS.WELCOME_SCREEN}>
      <View style={styles.greeting}>
        <Logo />
        <Typography.Headline align="center" headingLevel={1} size="large">
          {t('auth:welcome')}
        </Typography.Headline>
        <Typography align="center">{t('auth:welcome_description').trim()}</Typography>
        <View style={styles.stars}>
          {STARS.map((star) => (
            <SvgContainer key={star} color={CoreColor.GOLDEN_YELLOW}>
              <StarFilled />
            </SvgContainer>
          ))}
        </View>
        <Typography align="center" color="secondary">
          {t('auth:reviews')}
        </Typography>
      </View>
      <SocialButtons text={t('auth:sign_up_with')} />
      <HelpMessage
        actionText={t('auth:log_in_register')}
        onPress={() => navigate(ROUTE.AUTH.LOGIN)}
        questionText={t('auth:account_existing')}
        testID={TEST_IDS.AUTHORIZATION_SCREEN.LOGIN_LINK}
      />
    </FormPage>
  );
};

export const WelcomeScreen = makeScreen(Welcome);

const styles = RStyleSheet.create({
  page: { gap: 24, paddingTop: 24 },
  greeting: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  stars: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 12 },
});
