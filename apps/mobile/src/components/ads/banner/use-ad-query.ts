import { useRef, useState } from 'react';
import type { AdService } from './ad-services';
import type { BannerAd } from './single-slot-ad-service';

/** The advertisement of one banner; the one it has stays until the next has come. */
export const useAdQuery = <Place>(adService: AdService<Place>, place: Place) => {
  const [banner, setBanner] = useState<BannerAd>();
  // Its place is kept from the start, so that nothing moves when it comes.
  const [loading, setLoading] = useState(true);
  const [showAd, setShowAd] = useState(true);
  const latestRef = useRef(0);

  return {
    banner,
    loading,
    showAd,
    onHide: () => setShowAd(false),
    /** Somebody comes to the page, or comes back to it. */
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
