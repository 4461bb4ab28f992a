import type { BrowserContext } from '@playwright/test';

const PASSWORD = 'Invest2026!';

export type SendToApi = <Answers>(query: string, variables: object) => Promise<Answers>;

/**
 * Signs a member in on all pages of the context. Returns a function that sends operations to the
 * API.
 */
export async function signIn(context: BrowserContext, url: string): Promise<SendToApi> {
  const token = await openSession(url, 'new@example.com');
  await context.addInitScript(storeSession, token);
  return createApi(url, { authorization: `Token ${token}` });
}

/** Creates a session on the server, and returns its token. */
export async function openSession(url: string, email: string): Promise<string> {
  const { session } = await createApi(url)<{ session: { token: string } }>(
    'query ($payload: TokenInput!) { session: getToken(payload: $payload) { token } }',
    { payload: { email, password: PASSWORD } },
  );
  return session.token;
}

export const createApi =
  (url: string, headers?: Record<string, string>): SendToApi =>
  async <Answers>(query: string, variables: object) => {
    const answer = await fetch(`${url}/`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = await answer.json();
    if (errors) throw new Error(JSON.stringify(errors[0]));
    return data as Answers;
  };

/** Returns the id of the new portfolio. */
export async function createPortfolio(name: string, sendToApi: SendToApi): Promise<number> {
  const { dashboard } = await sendToApi<{ dashboard: { id: number } }>(
    'mutation ($payload: DashboardCreateInput!) { dashboard: createDashboard(payload: $payload) { id } }',
    { payload: { name, kind: 'MANUAL' } },
  );
  return dashboard.id;
}

/**
 * Runs in the page, before the application. Stores the session, and skips the slides of the first
 * start.
 */
export function storeSession(token: string): void {
  const stored = JSON.parse(localStorage['persist:root'] ?? '{}');
  const tracking = { ...JSON.parse(stored.tracking ?? '{}'), explanatoryCompleted: true };
  stored.tracking = JSON.stringify(tracking);
  localStorage['persist:root'] = JSON.stringify(stored);
  localStorage['korvane.token'] = token;
}
