/** Which photos the application may read. `partial`: only those that the user has selected. */
export type PhotoAccess = 'all' | 'none' | 'partial';

export interface PhotoAlbum {
  id: string;
  title: string;
  count: number;
  /** The address of one of its photos. */
  preview?: string;
}

export interface Photo {
  /** An address that can be displayed. */
  uri: string;
  /** When it was taken, in milliseconds. */
  time?: number;
}

interface PhotoQuery {
  /** Without it, the photos of all albums. */
  album?: string;
  limit: number;
  offset: number;
}

export interface PhotoLibrary {
  /** With `canAsk`, requests the permission if the user hasn't decided yet. */
  getAccess(canAsk: boolean): Promise<PhotoAccess>;
  /**
   * Counting the photos takes a while, so `onCounted` receives each album as soon as it is counted.
   */
  listAlbums(onCounted: (album: PhotoAlbum) => void): Promise<PhotoAlbum[]>;
  /** Returns the newest photo first. */
  listPhotos(query: PhotoQuery): Promise<Photo[]>;
  /** Returns the file of a photo, and downloads it if it isn't on the device. */
  getFile(uri: string): Promise<string>;
  /** Calls back when photos or the permission to see them have changed. */
  watch(onChange: () => void): () => void;
  /** Opens the system's photo picker, if there is one that needs no permission. */
  choosePhoto?(): Promise<string | undefined>;
  /** Returns the file of a new photo, or undefined if the user cancels. Throws without a camera. */
  takePhoto(): Promise<string | undefined>;
}
