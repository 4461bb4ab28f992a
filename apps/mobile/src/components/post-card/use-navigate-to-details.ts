import { ROUTE } from '../../navigation/route';
import type { ParamsOf } from '../../navigation/route-params';
import { useNavigation } from '../../navigation/use-navigation';

const { POST_DETAILS } = ROUTE.SHARED_ROUTES.ACTIVITY;

/** Returns a function that opens a post's own page. */
export const useNavigateToDetails = (params: ParamsOf<typeof POST_DETAILS>) => {
  const { navigate } = useNavigation();
  return () => navigate(POST_DETAILS, params);
};
