/** How many of the photos the application may see; `partial`: those that were picked for it. */
export type PhotoAccess = 'all' | 'none' | 'partial';

export interface PhotoAlbum {
  id: string;
  title: string;
  count: number;
  /** Address of one of its photos. */
  preview?: string;
}

interface PhotoQuery {
  /** Without one, the photos of all albums. */
  album?: string;
  limit: number;
  offset: number;
}

export interface PhotoLibrary {
  /** Asks for the permission where nobody has decided yet and `canAsk` is set. */
  getAccess(canAsk: boolean): Promise<PhotoAccess>;
  /** Counting takes a while; `onCounted` hears of each album as soon as it is counted. */
  listAlbums(onCounted: (album: PhotoAlbum) => void): Promise<PhotoAlbum[]>;
  /** Addresses by which photos can be drawn, the newest first. */
  listPhotos(query: PhotoQuery): Promise<string[]>;
  /** The file of a photo, brought to the device if it isn't there. */
  getFile(photo: string): Promise<string>;
  /** Tells when there are other photos, or others may be seen. */
  watch(onChange: () => void): () => void;
  /** Opens the system's own gallery, where it has one that needs no permission. */
  choosePhoto?(): Promise<string | undefined>;
  /** The file of a new photo; nothing when nobody takes one. Fails where there is no camera. */
  takePhoto(): Promise<string | undefined>;
}
