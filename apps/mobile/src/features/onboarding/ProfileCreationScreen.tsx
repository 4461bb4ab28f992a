import { Logger } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { ProfileForm } from '../../components/profile-form/ProfileForm';
import { makeScreen } from '../../navigation/make-screen';
import { OnboardingStatus } from '../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { ProgressStep } from './ProgressStep';
import { useCompleteOnboardingStep } from './use-complete-onboarding-step';

type Props = {
  /** Interests that could not be saved yet. */
  tags?: string[];
};

export const ProfileCreationScreen = makeScreen(function ProfileCreation({ tags }: Props) {
  const { dispatch } = useNavigation();
  const completeStep = useCompleteOnboardingStep();
  const goOn = () => {
    // Should it get lost, this step comes again, filled in.
    completeStep(OnboardingStatus.CREATE_PROFILE).catch(Logger.error);
    dispatch(StackActions.replace(ROUTE.ONBOARDING.PORTFOLIO_CONNECTION));
  };
  return (
    <>
      <ProgressStep step={2} />
      <ProfileForm onSaved={goOn} tags={tags} />
    </>
  );
});
