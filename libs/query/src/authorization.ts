export const getAuthorizationHeaderValue = (token: string) => `Token ${token}`;
