import { openUrl } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';

export const isMail = (link: string) => link.startsWith('mailto:');

/** Follows a link that somebody has written. */
export const openTextLink = (link: string) =>
  isMail(link) ? openUrl(link).catch(Logger.error) : tryToOpenWebAppUrlInsideTheApp(link);
