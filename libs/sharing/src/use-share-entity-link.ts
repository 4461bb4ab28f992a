/*
 * Gives a component the long link of an entity at once and requests a short one in the background.
 * The state keeps each short link together with the long link it was made for.
 */
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useAbortableEffect } from '@korvane/utils';
import { useState } from 'react';
import { buildEntityLink, type ShareEntity } from './share-links';
import { buildShortLink } from './short-link';

interface Options {
  webAppOrigin: string;
  entity: ShareEntity;
  code: string;
}

/** The link to share. `shortLink` is empty until it has been loaded. */
export const useShareEntityLink = ({ webAppOrigin, entity, code }: Options) => {
  const queryClient = useQueryClient();
  const { language } = useTranslation().i18n;
  const link = buildEntityLink({ webAppOrigin, entity, code, language });
  const [short, setShort] = useState({ link: '', shortLink: '' });

  useAbortableEffect(
    (signal) => {
      buildShortLink(link, queryClient).then((shortLink) => {
        // After a failed request, `shortLink` is the long link itself, so it doesn't stay empty.
        if (!signal.aborted) setShort({ link, shortLink });
      });
    },
    [link, queryClient],
  );

  // After a change of props, the state is still the old one until the next answer, so a short link
  // for another page is held back.
  return { link, shortLink: short.link === link ? short.shortLink : '' };
};
