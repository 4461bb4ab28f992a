import { type Photo, photoLibrary } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect, useRef, useState } from 'react';
import { useCameraRollContext } from './camera-roll-context';

const PAGE_SIZE = 35;

interface Shown {
  album?: string;
  photos: readonly Photo[];
  hasNext: boolean;
}

const NOTHING: Shown = { photos: [], hasNext: false };

/**
 * The photos of the selected album, page by page. After a change, all shown pages are read again.
 */
export const useGallery = () => {
  const { album, selectAlbum, version } = useCameraRollContext();
  const id = album?.id;
  const [shown, setShown] = useState(NOTHING);
  const request = useRef<object>(null);
  const count = useRef(0);

  const read = (offset: number, limit: number, before: readonly Photo[]) => {
    const own = {};
    request.current = own;
    photoLibrary
      .listPhotos({ album: id, limit, offset })
      .then((photos) => {
        // Ignores the answer to an older request.
        if (request.current !== own) return;
        // The album was emptied, or access to it was revoked. Empty albums aren't listed, so all
        // photos are shown.
        if (id && offset === 0 && photos.length === 0) return selectAlbum();
        count.current = offset + photos.length;
        setShown({ album: id, photos: [...before, ...photos], hasNext: photos.length === limit });
      })
      .catch(Logger.error)
      .finally(() => {
        if (request.current === own) request.current = null;
      });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: reads again when the photos change
  useEffect(() => {
    const isOther = shown.album !== id;
    read(0, isOther ? PAGE_SIZE : Math.max(count.current, PAGE_SIZE), []);
    return () => {
      request.current = null;
    };
  }, [id, version]);

  return {
    photos: shown.album === id ? shown.photos : NOTHING.photos,
    onEndReached() {
      if (shown.hasNext && !request.current) read(shown.photos.length, PAGE_SIZE, shown.photos);
    },
  };
};
