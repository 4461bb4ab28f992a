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
  /** Interests that couldn't be saved in the previous step. */
  tags?: string[];
};

export const ProfileCreationScreen = makeScreen(function ProfileCreation({ tags }: Props) {
  const { dispatch } = useNavigation();
  const completeStep = useCompleteOnboardingStep();
  const goOn = () => {
    // If this fails, the step is shown again with the stored profile.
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
