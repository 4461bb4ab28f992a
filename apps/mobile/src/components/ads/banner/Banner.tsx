import { useUserId } from '@korvane/auth';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { tryToOpenWebAppUrlInsideTheApp } from '../../../links/open-link';
import type { AdService } from './ad-services';
import { BannerContent } from './BannerContent';
import { BannerSkeleton } from './BannerSkeleton';
import { InScrollViewPort } from './InScrollViewPort';
import type { useAdQuery } from './use-ad-query';

type Props<Place> = {
  adService: AdService<Place>;
  place: Place;
  query: ReturnType<typeof useAdQuery>;
  /** Whether the page is visible. */
  active: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The banner of a page, if there is an advertisement for it. */
export const Banner = <Place,>({ adService, place, query, active, style }: Props<Place>) => {
  const { banner: ad, loading, showAd, onHide } = query;
  const userId = useUserId();
  const [viewedId, setViewedId] = useState<string>();

  // After a failed request, no space is reserved for the next one.
  if (!showAd || (loading && adService.isLastTimeFailed(place))) return null;
  if (!ad) return loading ? <BannerSkeleton style={style} /> : null;

  const action = { userId, ad, params: place };
  const press = () => {
    adService.markPressed(action);
    if (ad.target_link) tryToOpenWebAppUrlInsideTheApp(ad.target_link);
  };
  const count = () => {
    adService.markViewed(action);
    setViewedId(ad.uniqId);
  };
  return (
    <InScrollViewPort disabled={!active || viewedId === ad.uniqId} onVisible={count}>
      <BannerContent
        description={ad.activity?.description ?? ''}
        logo={getProfileSmallAvatar(ad.activity?.profile?.thumbnail)}
        name={ad.advertiser_name}
        onHide={onHide}
        onPress={press}
        style={style}
      />
    </InScrollViewPort>
  );
};
