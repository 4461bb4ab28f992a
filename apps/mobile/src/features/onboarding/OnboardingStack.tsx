import { useMutation } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { Placeholder } from '../../components/placeholder/Placeholder';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { makeScreen } from '../../navigation/make-screen';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { reset } from '../../navigation/service';
import { graphql } from '../../pending/generated';
import { useUserLanding } from '../../store/selectors/user';

const UPDATE_ONBOARDING = graphql(`
  mutation updateOnboarding($payload: OnboardingUpdateInput!) {
    updateOnboarding(payload: $payload) {
      status
      goal
    }
  }
`);

const { stack: _, ...SCREENS } = ROUTE.ONBOARDING;

/** Lets a new member pass: the server counts all steps as done. */
const Onboarding = () => {
  const { t } = useTranslation();
  const landing = useUserLanding();
  const [complete, { loading }] = useMutation(UPDATE_ONBOARDING, {
    onCompleted() {
      const [name, params] = getUserLandingRoute(landing);
      reset({ index: 0, routes: [{ name, params }] });
    },
    onError: () => Toast.error(),
  });
  const onPress = () => void complete({ variables: { payload: { status: 'COMPLETED' } } });

  return (
    <Placeholder picture="allInvestments" titleKey="onboarding:interests_title">
      <Button block loading={loading} onPress={onPress} size="hero">
        {t('shared:continue_flow')}
      </Button>
    </Placeholder>
  );
};

const component = makeScreen(Onboarding);
const screens = Object.values(SCREENS).map((name) => ({ name, component }));

export const OnboardingStack = makeStack(function Onboarding() {
  return <NativeStack options={{ headerShown: false }} screens={screens} />;
});
