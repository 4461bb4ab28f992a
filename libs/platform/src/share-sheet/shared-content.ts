export type SharedContent = {
  /** A link, or a picture as a data address. */
  url: string;
  /** Stands before the link. */
  message: string;
  /** What the link leads to; of a mail the subject. */
  title: string;
  /** The name of a picture, without an ending. */
  filename?: string;
};

export type ShareResult = {
  /** The person went through with it, as far as the system tells. */
  success: boolean;
  /** By which the system names where it went. */
  message?: string;
};

/** The message of the error with which a sheet ends that was closed. */
export const USER_DID_NOT_SHARE = 'User did not share';
