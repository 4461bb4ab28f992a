import { CreateReferralLinkDocument } from '@korvane/gql';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { buildShareLink } from '../share-links';
import { buildShortLink } from '../short-link';

/**
 * Returns a function that resolves to an invitation link. The link from the server counts for the
 * inviting member. If it can't be loaded, a plain link to the same page is used, which doesn't
 * count.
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
  // Requested early, so that the link is ready when the user shares it.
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
    // Tries again the next time.
    if (!isCounted) request = undefined;
    return { url, isCounted };
  };
};
