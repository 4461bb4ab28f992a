import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { buildEntityLink, type ShareEntity } from './share-links';
import { buildShortLink } from './short-link';

interface Options {
  webAppOrigin: string;
  entity: ShareEntity;
  code: string;
}

/** For a screen that shows a link. The short one is empty until it has come. */
export const useShareEntityLink = ({ webAppOrigin, entity, code }: Options) => {
  const queryClient = useQueryClient();
  const { language } = useTranslation().i18n;
  const link = buildEntityLink({ webAppOrigin, entity, code, language });
  const [short, setShort] = useState({ link: '', shortLink: '' });

  useEffect(() => {
    let isWanted = true;
    buildShortLink(link, queryClient).then((shortLink) => {
      if (isWanted) setShort({ link, shortLink });
    });
    return () => {
      isWanted = false;
    };
  }, [link, queryClient]);

  return { link, shortLink: short.link === link ? short.shortLink : '' };
};
