/** Where the token of the signed-in user is kept. */
export type TokenStrategy = {
  getToken(): string | null;
  saveToken(token: string): void;
  /** Removes the token and ends everything else that belongs to the session. */
  logout(): void;
};

/** Never holds a token. */
export class DefaultAuthStrategy implements TokenStrategy {
  readonly token = null;

  getToken() {
    return this.token;
  }

  saveToken() {}

  logout() {}
}

/** Keeps the token in memory. */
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
