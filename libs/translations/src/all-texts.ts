import { enResources } from './en';

/** All English texts, for code that can't load a part of them later, such as tests. */
export const resources = { en: enResources };
