import type { BrowserContext } from '@playwright/test';

const PASSWORD = 'Invest2026!';

export type Ask = <Answers>(query: string, variables: object) => Promise<Answers>;

/** Signs in with the server and with all pages of the context. The answer asks the API. */
export async function signIn(context: BrowserContext, url: string): Promise<Ask> {
  const token = await openSession(url, 'new@example.com');
  await context.addInitScript(beSignedIn, token);
  return createAsk(url, { authorization: `Token ${token}` });
}

/** The answer is the session's token. */
export async function openSession(url: string, email: string): Promise<string> {
  const { session } = await createAsk(url)<{ session: { token: string } }>(
    'query ($payload: TokenInput!) { session: getToken(payload: $payload) { token } }',
    { payload: { email, password: PASSWORD } },
  );
  return session.token;
}

export const createAsk =
  (url: string, headers?: Record<string, string>): Ask =>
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

/** The number by which transactions name the new portfolio. */
export async function createPortfolio(name: string, ask: Ask): Promise<number> {
  const { dashboard } = await ask<{ dashboard: { id: number } }>(
    'mutation ($payload: DashboardCreateInput!) { dashboard: createDashboard(payload: $payload) { id } }',
    { payload: { name, kind: 'MANUAL' } },
  );
  return dashboard.id;
}

/** Runs in the page, before the application. */
export function beSignedIn(token: string): void {
  const stored = JSON.parse(localStorage['persist:root'] ?? '{}');
  const tracking = { ...JSON.parse(stored.tracking ?? '{}'), explanatoryCompleted: true };
  stored.tracking = JSON.stringify(tracking);
  localStorage['persist:root'] = JSON.stringify(stored);
  localStorage['korvane.token'] = token;
}
