import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';

const { stack, INDEX } = ROUTE.SETTINGS;

export const useGoToSettings = () => () => navigate(stack, { screen: INDEX });
