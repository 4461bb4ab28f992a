import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { navigationRef } from '../../navigation/service';
import { clearRedirect } from '../../store/helpers-slice';
import { BottomSheet } from '../../ui-kit/BottomSheet/BottomSheet';
import { useAuthBottomContext } from './auth-bottom-sheet';
import { LoginPrompt } from './LoginPrompt';

/** Invites a guest who has touched something that needs an account. */
export const AuthBottomSheetView = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isOpen, , close] = useAuthBottomContext();

  // Whoever says no won't be led back here by a later sign-in.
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
