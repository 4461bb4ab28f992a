import { auth } from './en/auth';
import { errors } from './en/errors';
import { explanatory } from './en/explanatory';
import { navigation } from './en/navigation';
import { notFound } from './en/not-found';
import { shared } from './en/shared';
import { validations } from './en/validations';

/** The English texts of the first screens, and of elements that can appear over any screen. */
export const firstTexts = {
  en: { auth, errors, explanatory, navigation, not_found: notFound, shared, validations },
};
