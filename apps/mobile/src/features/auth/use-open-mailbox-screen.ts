import { useDispatch } from 'react-redux';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { noteUnconfirmedEmail } from '../../store/tracking-slice';

/**
 * Asks the user to open the confirmation mail. The device remembers the address, so that the link in
 * the mail signs in without a question.
 */
export const useOpenMailboxScreen = () => {
  const dispatch = useDispatch();
  const { ifStillHere, navigate } = useNavigation();
  const open = ifStillHere((email: string) => navigate(ROUTE.AUTH.VERIFICATION, { email }));
  return (email: string) => {
    dispatch(noteUnconfirmedEmail(email));
    open(email);
  };
};
