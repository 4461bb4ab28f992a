import { ROUTE } from '../../../navigation/route';
import { useRoute } from '../../../navigation/use-navigation';
import { SOCIAL_BUTTONS, SOCIAL_ORDER, type Socials } from './socials';

const WITHOUT_EMAIL = (Object.keys(SOCIAL_BUTTONS) as Socials[]).filter((key) => key !== 'email');

/** Which way in leads on this screen, and which follow. */
export const useSocialButtonOrdering = () => {
  const { mainButton, buttonList } = SOCIAL_ORDER;
  // There the form above the buttons is the main way.
  if (useRoute().name === ROUTE.AUTH.LOGIN) return { buttonList: WITHOUT_EMAIL };
  return { mainButton: { ...SOCIAL_BUTTONS[mainButton], type: mainButton }, buttonList };
};
