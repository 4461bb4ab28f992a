import {
  ABSOLUTE_VALUES_DEPENDENT,
  GENERIC_SHARED_DASHBOARD_PREVIEW,
  type PreviewKind,
} from '@korvane/sharing';
import { useState } from 'react';
import type { Preview } from './use-second-dashboard-previews';

export type SharingChoice = {
  /** The picture for the link. */
  kind: PreviewKind;
  shareAbsolute: boolean;
  shareUsername: boolean;
};

export type SwiperItem = { key: PreviewKind; imageUri: string };

/**
 * The options of the offer, which at first hide as much as possible. Pictures that show amounts are
 * only available if amounts are shared.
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
    // A link can be shared without a picture.
    kind: chosen ?? swiperItems[0]?.key ?? GENERIC_SHARED_DASHBOARD_PREVIEW,
    setKind: ({ key }: SwiperItem) => choose(key),
    shareAbsolute,
    setShareAbsolute(isShared: boolean) {
      setShareAbsolute(isShared);
      // With other pictures, the pager starts again at the first one.
      if (coverable.length < previews.length) choose(undefined);
    },
    shareUsername,
    setShareUsername,
    swiperItems,
  };
};
