export type SharedContent = {
  /** A link, or a picture as a data URL. */
  url: string;
  /** The text before the link. */
  message: string;
  /** The title of the shared content, used as the subject of an email. */
  title: string;
  /** The file name of a picture, without its extension. */
  filename?: string;
};

export type ShareResult = {
  /** Whether the content was shared, as far as the system reports it. */
  success: boolean;
  /** The system's name of the chosen application. */
  message?: string;
};

/** The error message when the user closes the share sheet. */
export const USER_DID_NOT_SHARE = 'User did not share';
