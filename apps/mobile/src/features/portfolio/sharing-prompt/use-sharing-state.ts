import {
  ABSOLUTE_VALUES_DEPENDENT,
  GENERIC_SHARED_DASHBOARD_PREVIEW,
  type PreviewKind,
} from '@korvane/sharing';
import { useState } from 'react';
import type { Preview } from './use-second-dashboard-previews';

export type SharingChoice = {
  /** The picture beside the link. */
  kind: PreviewKind;
  shareAbsolute: boolean;
  shareUsername: boolean;
};

export type SwiperItem = { key: PreviewKind; imageUri: string };

/**
 * What is chosen in the offer, beginning with the least. Where amounts stay hidden, no picture with
 * amounts is to be had.
 */
export const useSharingState = (previews: readonly Preview[]) => {
  const [shareAbsolute, setShareAbsolute] = useState(false);
  const [shareUsername, setShareUsername] = useState(false);
  const [chosen, choose] = useState<PreviewKind>();

  const coverable = previews.filter(({ kind }) => !ABSOLUTE_VALUES_DEPENDENT.includes(kind));
  const swiperItems = (shareAbsolute ? previews : coverable).map(
    ({ kind, uri }): SwiperItem => ({ key: kind, imageUri: uri }),
  );
  return {
    // A link needs no picture.
    kind: chosen ?? swiperItems[0]?.key ?? GENERIC_SHARED_DASHBOARD_PREVIEW,
    setKind: ({ key }: SwiperItem) => choose(key),
    shareAbsolute,
    setShareAbsolute(isShared: boolean) {
      setShareAbsolute(isShared);
      // With other pictures, the pager begins anew.
      if (coverable.length < previews.length) choose(undefined);
    },
    shareUsername,
    setShareUsername,
    swiperItems,
  };
};
