import { DecodeReferralLinkDocument } from '@korvane/gql';
import { IS_WEB } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { readStartLink } from '../navigation/browser';
import { follow, openInAppBrowser } from '../navigation/service';
import { services } from '../store/services';
import { hasAppDomain, hasShortDomain } from './hosts';
import { getNavigationDataFromWebAppUrl } from './navigation-data';

/**
 * Follows a link, wherever it was found: to the screen that shows the same as the web application
 * does there, or else to the browser.
 */
export const tryToOpenWebAppUrlInsideTheApp = async (url: string): Promise<void> => {
  let address = url;
  try {
    if (hasShortDomain(url)) address = (await decodeReferralLink(url)) || url;
    const target = hasAppDomain(address) && (await getNavigationDataFromWebAppUrl(address));
    if (target) return follow(target);
  } catch (error) {
    Logger.error(error);
  }
  if (!(await isThisPage(address))) await openInAppBrowser(address).catch(Logger.error);
};

/** Its server answers this address with this page, so a browser would open it without end. */
const isThisPage = async (address: string) => IS_WEB && address === (await readStartLink());

/** The address that a short link stands for. */
export const decodeReferralLink = async (url: string) => {
  const { data } = await services.graphql.mutate({
    mutation: DecodeReferralLinkDocument,
    variables: { url },
  });
  return data?.decodeReferralLink?.url;
};
