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
  /** The page is the one that is looked at. */
  active: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What is advertised on a page, if anything is. */
export const Banner = <Place,>({ adService, place, query, active, style }: Props<Place>) => {
  const { banner: ad, loading, showAd, onHide } = query;
  const userId = useUserId();
  const [viewedId, setViewedId] = useState<string>();

  // After a failure nothing holds a place for what may not come either.
  if (!showAd || (loading && adService.isLastTimeFailed(place))) return null;
  if (!ad) return loading ? <BannerSkeleton style={style} /> : null;

  const deed = { userId, ad, params: place };
  const press = () => {
    adService.markPressed(deed);
    if (ad.target_link) tryToOpenWebAppUrlInsideTheApp(ad.target_link);
  };
  const count = () => {
    adService.markViewed(deed);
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
