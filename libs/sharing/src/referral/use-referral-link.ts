import { CreateReferralLinkDocument } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { buildShareLink } from '../share-links';

/**
 * The link of an invitation. The server's tells who has invited; until it is there, or without it,
 * a plain one leads to the same place.
 */
export const useReferralLink = ({ webAppOrigin }: { webAppOrigin: string }) => {
  const queryClient = useQueryClient();
  const { language } = useTranslation().i18n;
  const [longLink] = useState(() =>
    buildShareLink(`${webAppOrigin}/registration`, { lang: language }),
  );
  const [link, setLink] = useState(longLink);

  useEffect(() => {
    queryClient
      .mutate(CreateReferralLinkDocument, { variables: { url: longLink } })
      .then(({ data }) => {
        if (!data?.data) throw new Error('The answer holds no invitation link.');
        setLink(data.data.url);
      })
      .catch(Logger.error);
  }, [longLink, queryClient]);

  return link;
};
