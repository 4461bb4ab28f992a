/** What the exchange writes into the code that it shows for a new key; nothing for other codes. */
export const readKeys = (text: string) => {
  try {
    const { apiKey, secretKey } = JSON.parse(text);
    return { key: toText(apiKey), secret: toText(secretKey) };
  } catch {
    return null;
  }
};

const toText = (value: unknown) => (typeof value === 'string' ? value : '');
