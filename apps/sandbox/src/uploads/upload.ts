/** A file of a member. Its id is enough to upload it, once, and to load it. */
export interface Upload {
  id: string;
  created: string;
  owner: string;
  /** The size of a picture, if it is known. */
  size?: Size;
  /** Null until the file has arrived. */
  type: string | null;
}

declare module '../state/state.ts' {
  interface State {
    uploads: Upload[];
  }
}

export interface Size {
  height: number;
  width: number;
}
