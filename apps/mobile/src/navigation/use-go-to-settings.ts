import { ROUTE } from './route';
import { navigate } from './service';

const { stack, INDEX } = ROUTE.SETTINGS;

export const useGoToSettings = () => () => navigate(stack, { screen: INDEX });
