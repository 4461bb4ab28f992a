/** One file that a member sends. Its id is all that anybody needs to write it, once, or to see it. */
export interface Upload {
  id: string;
  created: string;
  owner: string;
  /** The size of a picture, if the file tells one. */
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
