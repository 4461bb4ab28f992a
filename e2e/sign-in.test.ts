import { expect, signIn, test } from './sandbox.ts';

test.beforeEach(({ page }) => page.goto('/'));

test('a member signs in, sees the portfolios, stays signed in and signs out', async ({ page }) => {
  await signIn(page, 'demo@example.com');
  const portfolio = page.getByText('Long-term');
  await expect(portfolio).toBeVisible();

  await page.reload();
  await expect(portfolio).toBeVisible();

  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
});

test('a wrong password is told, and the next try works', async ({ page }) => {
  await signIn(page, 'demo@example.com', 'wrong');
  await expect(page.getByText('Invalid email or password')).toBeVisible();
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Long-term')).toBeVisible();
});

test('without an answer the sign-in says so and can be tried again', async ({
  page,
  nextAnswers,
}) => {
  await nextAnswers({ operation: 'getToken', kind: 'network', times: 1 });
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Something went wrong. Please try again!')).toBeVisible();
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Long-term')).toBeVisible();
});

test('signing out ends the session here although the server fails', async ({
  page,
  nextAnswers,
}) => {
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Long-term')).toBeVisible();
  await nextAnswers({ operation: 'logout', kind: 'network', times: 1 });
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('COMMON_INPUTS_EMAIL').waitFor();
  await page.reload();
  await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
});

test('a session that the server no longer knows leads back to the sign-in', async ({
  page,
  request,
}) => {
  await signIn(page, 'demo@example.com');
  await expect(page.getByText('Long-term')).toBeVisible();
  await request.post('/sandbox/reset');
  await page.reload();
  await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
});

test('portfolios that did not arrive can be asked for again', async ({ page, nextAnswers }) => {
  await nextAnswers({ operation: 'getDashboards', kind: 'network', times: 1 });
  await signIn(page, 'demo@example.com');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Long-term')).toBeVisible();
});
