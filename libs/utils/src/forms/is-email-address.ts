const LETTER = '\\p{L}\\p{M}\\p{N}';
const LABEL = `[${LETTER}]([${LETTER}-]{0,61}[${LETTER}])?`;
const EMAIL_ADDRESS = new RegExp(`^[\\w.!#$%&'*+/=?^\`{|}~-]+@(${LABEL}\\.)+${LABEL}$`, 'u');

/**
 * Accepts what browsers accept in a field for e-mail addresses, except domains without a dot
 * (`name@example`), because no mail arrives there.
 */
export const isEmailAddress = (text: string) => EMAIL_ADDRESS.test(text);
