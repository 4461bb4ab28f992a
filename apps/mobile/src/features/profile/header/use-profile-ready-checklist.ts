import {
  ProfileChecklistOptionType,
  useMyBaseProfile,
  useProfileChecklist,
} from '@korvane/profile';
import { UserProfileImageField } from '../../../components/people/user-profile-image-field';
import { openPortfolioImport } from '../../../navigation/open-portfolio-import';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useProfileImageLibrary } from '../edit/use-profile-image-library';

const { AVATAR, DESCRIPTION, IMPORT, WATCHLIST } = ProfileChecklistOptionType;

/** The steps of the checklist for new members, each with the screen on which it is done. */
export const useProfileReadyChecklist = ({ hasPortfolio = false } = {}) => {
  const { navigate } = useNavigation();
  const { MAIN, SHARED_ROUTES } = ROUTE;
  const library = useProfileImageLibrary({
    username: useMyBaseProfile()?.username ?? '',
    field: UserProfileImageField.AVATAR,
  });
  const checklist = useProfileChecklist({
    hasPortfolio,
    cbs: {
      [AVATAR]: () => library.navigate(),
      [IMPORT]: openPortfolioImport,
      [WATCHLIST]: () => navigate(MAIN.MARKETS.stack, { screen: MAIN.MARKETS.MARKETS }),
      [DESCRIPTION]: () => navigate(SHARED_ROUTES.PROFILE.MY_PROFILE_EDIT),
    },
  });
  return {
    items: checklist.options,
    checked: checklist.completedCount,
    unchecked: checklist.totalCount - checklist.completedCount,
    isCompleted: checklist.completed,
    isAvatarUploading: library.isLoading,
    hidden: checklist.hidden,
    toggleHide: checklist.toggleHide,
  };
};
