import { ROUTE } from '../../../navigation/route';
import { useRoute } from '../../../navigation/use-navigation';
import { SOCIAL_BUTTONS, SOCIAL_ORDER, type Socials } from './socials';

const WITHOUT_EMAIL = (Object.keys(SOCIAL_BUTTONS) as Socials[]).filter((key) => key !== 'email');

/** The order of the buttons on this screen. */
export const useSocialButtonOrdering = () => {
  const { mainButton, buttonList } = SOCIAL_ORDER;
  // On the login screen, the form above the buttons comes first.
  if (useRoute().name === ROUTE.AUTH.LOGIN) return { buttonList: WITHOUT_EMAIL };
  return { mainButton: { ...SOCIAL_BUTTONS[mainButton], type: mainButton }, buttonList };
};
