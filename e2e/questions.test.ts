import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';

const INVITATION = 'PUSH_NOTIFICATIONS_SCREEN';

/** Simulates a phone on which the user hasn't decided about push messages yet. */
const simulatePhone = (page: Page) =>
  page.addInitScript(() => {
    const answer = () => (localStorage.allowed ? 'granted' : 'denied');
    Object.assign(window, {
      simulatedPushMessaging: {
        isSupported: true,
        getPermission: async () => answer(),
        async requestPermission() {
          localStorage.allowed = 'yes';
          return answer();
        },
        getToken: async () => 'address',
        onOpened(press: (data: object) => void) {
          const { message } = sessionStorage;
          if (message) press(JSON.parse(message));
          sessionStorage.removeItem('message');
        },
      },
    });
  });

test('on a phone, asks once about push messages, and a pressed one opens its screen', async ({
  page,
}) => {
  await simulatePhone(page);
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, `${INVITATION}_ALLOW_BUTTON`).click();
  await expect(page.getByTestId(INVITATION)).toHaveCount(0);

  await page.evaluate(() => {
    const ids = { 'CIO-Delivery-ID': 'm1', 'CIO-Delivery-Token': 'phone' };
    sessionStorage.message = JSON.stringify({ url: 'u/amelie.roux', ...ids });
  });
  await page.reload();
  await expect(see(page, 'PROFILE_SCREEN_USER_NAME')).toHaveText('@amelie.roux');
  await expect(page.getByTestId(INVITATION)).toHaveCount(0);
  await page.goto('/sandbox/events');
  await expect(page.getByText('delivery_id: m1')).toBeVisible();
});

test('asking for a review while a form is open doesn’t change the form', async ({
  page,
  nextAnswers,
}) => {
  await page.addInitScript(() => {
    // The application will ask for a review after the next sign-in.
    const { 'persist:root': stored = '' } = localStorage;
    localStorage['persist:root'] = stored.replace('reviewed', 'pending-auth');
    // It asks three seconds after the sign-in. Here this timer waits until the form is open.
    const { setTimeout: wait } = window;
    const isFormOpen = new Promise((resolve) => window.addEventListener('form-open', resolve));
    const waitForForm = (task: () => void, time?: number) =>
      wait(time === 3000 ? () => isFormOpen.then(task) : task, time);
    Object.assign(window, { setTimeout: waitForForm });
  });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
  const units = see(page, 'TRANSACTIONS_FORM_UNITS_FIELD');
  await see(page, 'TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD').click();
  await see(page, 'SECURITY_ITEM').first().click();
  await units.fill('2.5');
  await page.evaluate(() => window.dispatchEvent(new Event('form-open')));
  await page.getByRole('dialog', { name: 'Do you enjoy' }).getByText('Not really').click();
  const feedback = see(page, 'BOTTOM_SHEET_FEEDBACK_INPUT');
  await feedback.fill('More charts, please');
  await nextAnswers({ operation: 'createFeedback', kind: 'network', times: 1 });
  await see(page, 'BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(feedback).toHaveValue('More charts, please');
  await see(page, 'BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON').click();
  await expect(page.getByText('Your feedback has been sent')).toBeVisible();
  await expect(units).toBeFocused();
  await expect(units).toHaveValue('2.5');
});
