import { auth } from './en/auth';
import { errors } from './en/errors';
import { explanatory } from './en/explanatory';
import { navigation } from './en/navigation';
import { notFound } from './en/not-found';
import { shared } from './en/shared';
import { validations } from './en/validations';

/** English for the first screens, and for what may appear above any other. */
export const firstTexts = {
  en: { auth, errors, explanatory, navigation, not_found: notFound, shared, validations },
};
