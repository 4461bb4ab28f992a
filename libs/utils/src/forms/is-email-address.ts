const LABEL = '[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?';
const EMAIL_ADDRESS = new RegExp(`^[\\w.!#$%&'*+/=?^\`{|}~-]+@(${LABEL}\\.)+${LABEL}$`, 'i');

/**
 * An address as browsers take it, at a domain of its own: standards allow `name@example`, but no mail
 * would get there.
 */
export const isEmailAddress = (text: string) => EMAIL_ADDRESS.test(text);
