import { useRef, useState } from 'react';
import type { AdService } from './ad-services';
import type { BannerAd } from './single-slot-ad-service';

/** The advertisement of a banner. The current one stays until the next one has loaded. */
export const useAdQuery = <Place>(adService: AdService<Place>, place: Place) => {
  const [banner, setBanner] = useState<BannerAd>();
  // True from the start, which reserves the space, so that the page doesn't move later.
  const [loading, setLoading] = useState(true);
  const [showAd, setShowAd] = useState(true);
  const latestRef = useRef(0);

  return {
    banner,
    loading,
    showAd,
    onHide: () => setShowAd(false),
    /** Call when the user opens the page or returns to it. */
    async onTransition() {
      latestRef.current += 1;
      const question = latestRef.current;
      setShowAd(true);
      setLoading(true);
      const next = await adService.getNextAd(place);
      if (question !== latestRef.current) return;
      setBanner(next);
      setLoading(false);
    },
  };
};
