import { openUrl } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';

export const isEmail = (link: string) => /^mailto:/i.test(link);

/** Opens a link in a text. */
export const openTextLink = (link: string) =>
  isEmail(link) ? openUrl(link).catch(Logger.error) : tryToOpenWebAppUrlInsideTheApp(link);
