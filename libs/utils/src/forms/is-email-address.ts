const LETTER_OR_DIGIT = '\\p{L}\\p{M}\\p{N}';
const LABEL = `[${LETTER_OR_DIGIT}]([${LETTER_OR_DIGIT}-]{0,61}[${LETTER_OR_DIGIT}])?`;
const EMAIL_ADDRESS = new RegExp(`^[\\w.!#$%&'*+/=?^\`{|}~-]+@(${LABEL}\\.)+${LABEL}$`, 'u');

/**
 * Accepts what browsers accept in a field for e-mail addresses, except domains without a dot
 * (`name@example`), because no mail arrives there.
 */
export const isEmailAddress = (text: string) => EMAIL_ADDRESS.test(text);
