import { auth } from './auth';
import { dashboard } from './dashboard';
import { shared } from './shared';
import { validations } from './validations';

export const enResources = { auth, dashboard, shared, validations };
