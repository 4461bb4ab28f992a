import type { BrowserContext } from '@playwright/test';

const ACCOUNT = { email: 'new@example.com', password: 'Invest2026!' };

export type Ask = <Answers>(query: string, variables: object) => Promise<Answers>;

/** Signs in with the server and with all pages of the context. The answer asks the API. */
export async function signIn(context: BrowserContext, url: string): Promise<Ask> {
  const ask = async <Answers>(query: string, variables: object, token?: string) => {
    const headers = { ...(token && { authorization: `Token ${token}` }) };
    const answer = await context.request.post(`${url}/`, { data: { query, variables }, headers });
    const { data, errors } = await answer.json();
    if (errors) throw new Error(JSON.stringify(errors[0]));
    return data as Answers;
  };
  const { session } = await ask<{ session: { token: string } }>(
    'query ($payload: TokenInput!) { session: getToken(payload: $payload) { token } }',
    { payload: ACCOUNT },
  );
  await context.addInitScript(beSignedIn, session.token);
  return (query, variables) => ask(query, variables, session.token);
}

/** The number by which transactions name the new portfolio. */
export async function createPortfolio(name: string, ask: Ask): Promise<number> {
  const { dashboard } = await ask<{ dashboard: { id: number } }>(
    'mutation ($payload: DashboardCreateInput!) { dashboard: createDashboard(payload: $payload) { id } }',
    { payload: { name, kind: 'MANUAL' } },
  );
  return dashboard.id;
}

/** Runs in the page, before the application. */
function beSignedIn(token: string): void {
  const tracking = JSON.stringify({ explanatoryCompleted: true });
  localStorage['persist:root'] ??= JSON.stringify({ tracking });
  localStorage['korvane.token'] = token;
}
