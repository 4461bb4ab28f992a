import type { Page } from '@playwright/test';
import { expect, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({
  launchOptions: {
    // A pull at the top of the page reloads it, as on phones.
    args: ['--pull-to-refresh=1'],
    executablePath: process.env.KORVANE_BROWSER || undefined,
  },
});

const MEMBER = 'new@example.com';

/** Opens the form for a new connection to Trade Republic. */
const openForm = async (page: Page) => {
  await page.goto('/');
  await signIn(page, MEMBER);
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
  await page.goto('/portfolio-import/bank');
  await page.getByPlaceholder('Search for a broker').fill('trade rep');
  await page.getByText('Trade Republic').click();
  await page.getByText('Automatic Connection').click();
  return page.frameLocator('iframe');
};

/** Opens the form, and types the credentials. */
const requestCode = async (page: Page) => {
  const form = await openForm(page);
  await form.getByLabel('Phone number').fill('0151 23456789');
  await form.getByLabel('PIN', { exact: true }).fill('1234');
  await page.keyboard.press('Enter');
  await expect(form.getByLabel('TAN 1')).toBeFocused();
  return form;
};

test('imports a portfolio with a broker’s credentials, which don’t leave the form', async ({
  page,
}) => {
  const leaks: string[] = [];
  page.on('request', (request) => leaks.push(request.url()));
  page.on('console', (message) => leaks.push(message.text()));

  const form = await requestCode(page);
  const codeIs = async (code: string) => {
    for (const [index, digit] of [...code].entries()) {
      await expect(form.getByLabel(`TAN ${index + 1}`)).toHaveValue(digit.trim());
    }
  };
  await page.keyboard.type('2467');
  await codeIs('2467');
  await page.keyboard.press('Enter');
  await expect(form.getByText('Your TAN consists of 4 numbers')).toBeInViewport();
  await page.keyboard.press('Backspace');
  await codeIs('246 ');
  await page.keyboard.type('8');
  await codeIs('2468');
  await page.keyboard.press('Enter');

  await expect(page.getByText('Synchronization in progress')).toBeVisible();
  await expect(page.getByText('iShares Core MSCI World').first()).toBeVisible();
  leaks.push(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage })));
  // The names of files contain long numbers, in which the code can occur by chance.
  expect(leaks.filter((text) => /15123456789|0151 ?23456789|\b2468\b/.test(text))).toEqual([]);
});

/** The only portfolio is the one that the first attempt has created. */
const expectOnePortfolio = async (page: Page) => {
  await expect(page.getByText('Synchronization in progress')).toBeVisible();
  await expect(page.getByText('iShares Core MSCI World').first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Trade Republic' })).toHaveCount(1);
};

const LEAVING = {
  'the session ends': async (page: Page) => {
    await page.request.post('/sandbox/sessions/end', { data: { email: MEMBER } });
    await expect(page.getByTestId('COMMON_INPUTS_EMAIL')).toBeVisible();
    await signIn(page, MEMBER);
  },
  'the user goes back': async (page: Page) => {
    await page.goBack();
    await page.getByText('Automatic Connection').click();
  },
};

for (const [event, leaveAndReturn] of Object.entries(LEAVING)) {
  test(`a broker isn’t connected twice if ${event} while the code is checked`, async ({
    page,
    nextAnswers,
  }) => {
    const operation = 'confirm2FAByWebformTradeRepublic';
    await nextAnswers({ operation, kind: 'delay', times: 1, ms: 3000 });
    await requestCode(page);
    await page.keyboard.type('2468');
    const sent = page.waitForRequest((one) => `${one.postData()}`.includes(operation));
    await page.keyboard.press('Enter');
    await sent;
    await leaveAndReturn(page);
    await expectOnePortfolio(page);
  });
}

test.describe('on a touchscreen', () => {
  test.use({ hasTouch: true });

  test('a pull at the top keeps the typed text, also in the form, and a reload closes the form', async ({
    page,
  }) => {
    const form = await openForm(page);
    const phone = form.getByLabel('Phone number');
    await phone.fill('0151 23456789');
    const touch = await createTouch(page);
    // In the header of the application, and in the frame of the form.
    for (const start of [20, 200]) {
      await touch('touchStart', [180, start]);
      for (let y = start; y < 800; y += 20) {
        await touch('touchMove', [180, y]);
        await page.waitForTimeout(16);
      }
      await touch('touchEnd');
      // Long enough for a reload to begin.
      await page.waitForTimeout(500);
      await expect(phone).toHaveValue(/23456789$/);
    }

    await page.reload();
    await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
  });
});

for (const width of [375, 1280]) {
  test(`the address of another user’s form opens no form, ${width} pixels wide`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 900 });
    const signs = 'https://korvane-web-form';
    const query = { redirectUrl: `${signs}/callback`, abortUrl: `${signs}/abort` };
    const attempt = new URLSearchParams({ ...query, uuid: 'of-another-user', broker: 'bitpanda' });
    await page.goto(`/portfolio-import/connection/webform/w?${attempt}`);
    const application = width > 571 ? page.locator('iframe').contentFrame() : page;
    await expect(application.getByTestId('WELCOME_SCREEN')).toBeVisible();
  });
}
