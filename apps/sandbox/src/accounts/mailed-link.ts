/** The purpose of a link, with the names of the API. */
export type LinkPurpose = 'RESET_PASSWORD' | 'VERIFICATION' | 'VERIFY_NEW_EMAIL';

interface MailedLink {
  /** The address to which the link was sent. Opening it confirms the address. */
  email: string;
  signatureHash: string;
  timestamp: number;
}

/** Only the newest link of each purpose works. */
export type MailedLinks = Partial<Record<LinkPurpose, MailedLink>>;
