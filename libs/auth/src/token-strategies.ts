/** Where the token of the signed-in user is kept. */
export type TokenStrategy = {
  getToken(): string | null;
  saveToken(token: string): void;
  /** Forgets the token, together with whatever else ends with the session. */
  logout(): void;
};

/** Knows nobody, whoever signs in. */
export class DefaultAuthStrategy implements TokenStrategy {
  readonly token = null;

  getToken() {
    return this.token;
  }

  saveToken() {}

  logout() {}
}

/** Keeps the token for as long as the process runs. */
export const createSimpleAuthStrategy = (token: string | null = null) => ({
  token,
  getToken() {
    return this.token;
  },
  saveToken(next: string) {
    this.token = next;
  },
  logout() {
    this.token = null;
  },
});
