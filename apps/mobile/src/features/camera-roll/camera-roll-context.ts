import type { Photo, PhotoAccess, PhotoAlbum } from '@korvane/platform';
import { createContext, createRef, type RefObject, use } from 'react';
import type { FlatList } from 'react-native';

interface CameraRoll {
  /** Undefined until the system has answered. It may ask the user first. */
  access?: PhotoAccess;
  /** Increases when the accessible photos change. */
  version: number;
  /** The selected album, or undefined for all photos. */
  album?: PhotoAlbum;
  selectAlbum: (album?: PhotoAlbum) => void;
  /** Whether there is a button that opens the list of albums. */
  hasAlbums?: boolean;
  /** Crops the picture, and returns it to the screen that has requested it. */
  onSelect: (path: string) => Promise<void>;
  galleryRef: RefObject<FlatList<Photo> | null>;
}

export const CameraRollContext = createContext<CameraRoll>({
  version: 0,
  selectAlbum() {},
  async onSelect() {},
  galleryRef: createRef(),
});

export const useCameraRollContext = () => use(CameraRollContext);
