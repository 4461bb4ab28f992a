/**
 * Reads the keys from the QR code that the exchange shows for a new API key. Returns null if the
 * code has another format, and an empty text for a missing key.
 */
export const readKeys = (text: string) => {
  try {
    const { apiKey, secretKey } = JSON.parse(text);
    return { key: toText(apiKey), secret: toText(secretKey) };
  } catch {
    return null;
  }
};

const toText = (value: unknown) => (typeof value === 'string' ? value : '');
