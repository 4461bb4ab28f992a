import { DecodeReferralLinkDocument } from '@korvane/gql';
import { IS_WEB } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { readStartLink } from '../navigation/browser';
import { createIsWanted } from '../navigation/create-is-wanted';
import { follow, openInAppBrowser } from '../navigation/service';
import { services } from '../store/services';
import { hasAppDomain, hasShortDomain } from './hosts';
import { getNavigationDataFromWebAppUrl } from './navigation-data';

/**
 * Opens any link. An address of the web application opens the matching screen; all others open in
 * the browser. If `isWanted` returns false after a short link was looked up, nothing opens. By
 * default, this is so if the user has opened another screen or link since. Links from outside are
 * always wanted, because the application may still be opening its first screens.
 */
export const tryToOpenWebAppUrlInsideTheApp = async (
  url: string,
  isWanted = createIsWanted(),
): Promise<void> => {
  let address = url;
  try {
    if (hasShortDomain(url)) address = (await decodeReferralLink(url)) || url;
    const target = hasAppDomain(address) && (await getNavigationDataFromWebAppUrl(address));
    if (target) return isWanted() ? follow(target) : undefined;
  } catch (error) {
    Logger.error(error);
  }
  if (isWanted() && !(await isThisPage(address)))
    await openInAppBrowser(address).catch(Logger.error);
};

/** Opening this address in the browser would load this page again, in an endless loop. */
const isThisPage = async (address: string) => IS_WEB && address === (await readStartLink());

/** The full address of a short link. */
export const decodeReferralLink = async (url: string) => {
  const { data } = await services.graphql.mutate({
    mutation: DecodeReferralLinkDocument,
    variables: { url },
    // The link may open the application just when it notices that the stored session has ended.
    context: { outlivesSession: true },
  });
  return data?.decodeReferralLink?.url;
};
