import { enResources } from './en';

/** All of the English texts at once, for those who can't wait for the later ones. */
export const resources = { en: enResources };
