/** One file that a member sends. Its id is all that anybody needs to write it, once, or to see it. */
export interface Upload {
  id: string;
  created: string;
  owner: string;
  /** Null until the file has arrived. */
  type: string | null;
}
