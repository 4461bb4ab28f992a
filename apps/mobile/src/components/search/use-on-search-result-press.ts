import { SearchSection } from '@korvane/search';
import { Keyboard } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { categoryOf, type SearchedItem } from '../../store/last-searches';

const { ACTIVITY, INSTRUMENT, PROFILE } = ROUTE.SHARED_ROUTES;

/** Fields that identify a result when it is opened. */
type Result = SearchedItem & { code?: string; username?: string };

/** Opens the page of a search result. */
export const useOnSearchResultPress = () => {
  const { navigate } = useNavigation();
  return (item: SearchedItem) => {
    const { code, symbol, username }: Result = item;
    Keyboard.dismiss();
    const category = categoryOf(item);
    if (category === SearchSection.PROFILES && username) {
      navigate(PROFILE.PROFILE, { username });
    } else if (category === SearchSection.ACTIVITIES && code) {
      navigate(ACTIVITY.POST_DETAILS, { code });
    } else if (symbol) navigate(INSTRUMENT.DETAILS, { symbol });
  };
};
