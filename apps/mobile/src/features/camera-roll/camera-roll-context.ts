import type { PhotoAccess, PhotoAlbum } from '@korvane/platform';
import { createContext, createRef, type RefObject, use } from 'react';
import type { FlatList } from 'react-native';

interface CameraRoll {
  /** Unknown until the device has answered, which may ask somebody first. */
  access?: PhotoAccess;
  /** Counts the changes of what can be seen. */
  version: number;
  /** Whose photos are shown; without one, those of all albums. */
  album?: PhotoAlbum;
  selectAlbum: (album?: PhotoAlbum) => void;
  /** The list of albums can be opened from here. */
  hasAlbums?: boolean;
  /** Takes the picture. */
  onSelect: (path: string) => Promise<void>;
  galleryRef: RefObject<FlatList<string> | null>;
}

export const CameraRollContext = createContext<CameraRoll>({
  version: 0,
  selectAlbum() {},
  async onSelect() {},
  galleryRef: createRef(),
});

export const useCameraRollContext = () => use(CameraRollContext);
