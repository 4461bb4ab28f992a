import { CreateReferralLinkDocument } from '@korvane/gql';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { buildShareLink } from '../share-links';
import { buildShortLink } from '../short-link';

/**
 * Gives a function that answers with the link of an invitation. The server's tells who has invited;
 * if there is none to be had, a plain one leads to the same place, and counts for nobody.
 */
export const useReferralLink = ({ webAppOrigin }: { webAppOrigin: string }) => {
  const queryClient = useQueryClient();
  const { language } = useTranslation().i18n;
  const [getLink] = useState(() =>
    createInvitation(
      buildShareLink(`${webAppOrigin}/registration`, { lang: language }),
      queryClient,
    ),
  );
  // So that nobody has to wait for it.
  useEffect(() => {
    getLink();
  }, [getLink]);
  return getLink;
};

const createInvitation = (longLink: string, queryClient: QueryClient) => {
  let request: Promise<string> | undefined;
  return async () => {
    request ??= buildShortLink(longLink, queryClient, CreateReferralLinkDocument);
    const url = await request;
    const isCounted = url !== longLink;
    // The next time may have more luck.
    if (!isCounted) request = undefined;
    return { url, isCounted };
  };
};
