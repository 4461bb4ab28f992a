import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { navigationRef } from '../../navigation/service';
import { clearRedirect } from '../../store/helpers-slice';
import { useAuthBottomContext } from './auth-bottom-sheet';
import { LoginPrompt } from './LoginPrompt';

/** Invites a guest to sign up after an action that needs an account. */
export const AuthBottomSheetView = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isOpen, , close] = useAuthBottomContext();

  // Forgets the saved screen, so that a later sign-in doesn't lead back here.
  const refuse = () => {
    const { name, params } = navigationRef.current?.getCurrentRoute() ?? {};
    dispatch(clearRedirect());
    close();
    Analytics.log(Analytics.EVENTS.LOGIN_PROMPT, { name, params });
  };
  return (
    <BottomSheet onClose={refuse} onDismiss={close} open={isOpen} title={t('shared:signup')}>
      <LoginPrompt close={close} />
    </BottomSheet>
  );
};
