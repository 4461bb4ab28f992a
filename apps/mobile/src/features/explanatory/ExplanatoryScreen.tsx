import { IS_BELOW_32_ANDROID } from '@korvane/ui-kit';
import { useDispatch } from 'react-redux';
import { PushActivationSource } from '../../components/push/activation-source';
import { register } from '../../components/push/registration';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { navigationRef } from '../../navigation/service';
import { completeExplanatory } from '../../store/tracking-slice';
import { logFinishedSlides } from './log-finished-slides';
import { Slides } from './Slides';

const Explanatory = () => {
  const dispatch = useDispatch();
  const finish = (counter: number) => {
    logFinishedSlides(counter);
    // On other systems, the user is asked for the permission later.
    if (IS_BELOW_32_ANDROID) {
      register({ source: PushActivationSource.ONBOARDING, onCompleted: navigateNext });
    } else navigateNext();
    dispatch(completeExplanatory());
  };
  return <Slides onFinish={finish} />;
};

/** Opens the welcome screen, without a way back to the slides. */
export const navigateNext = () =>
  navigationRef.current?.resetRoot({
    index: 0,
    routes: [{ name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.WELCOME } }],
  });

export const ExplanatoryScreen = makeScreen(Explanatory);
