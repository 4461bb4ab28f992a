/*
 * Follows an import from choosing files to the finished portfolio. Four files come in two rounds,
 * and one of them blocks the import until it is removed. The review of the transactions then
 * leaves out duplicates and lets single ones be ignored or taken back in, before the units in the
 * portfolio are compared.
 */
import type { Page } from '@playwright/test';
import { SAMPLES } from '../apps/sandbox/src/statements/samples.ts';
import { expect, see, signIn, test } from './sandbox.ts';

// Far from the time zone of the statements, to check that transactions keep their dates.
test.use({ timezoneId: 'Pacific/Honolulu' });

/**
 * Waits for the file chooser before pressing the button that opens it. The files keep the order of
 * `SAMPLES`, not of `names`, and a name without a sample is left out silently.
 */
const choose = async (page: Page, button: string, names: string[]) => {
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: button }).click();
  const files = SAMPLES.filter(({ name }) => names.includes(name)).map(({ name, content }) => ({
    name,
    mimeType: '',
    buffer: content(),
  }));
  await (await choosing).setFiles(files);
};

test('imports statements as a portfolio, without unreadable files and duplicate transactions', async ({
  page,
}) => {
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await page.getByTestId('PORTFOLIO').click();
  await page.getByText('Add Portfolio').filter({ visible: true }).first().click();
  await see(page, 'PORTFOLIO_IMPORT_MANUAL_IMPORT_CTA').click();
  await see(page, 'IMPORT_TYPE_CSV').click();
  await choose(page, 'Upload files', ['purchases.csv', 'holiday.csv']);
  await expect(page.getByRole('alert')).toHaveText(/^holiday\.csv.*cannot be imported/);
  await expect(page.getByRole('button', { name: 'Upload additional files' })).toBeFocused();
  await choose(page, 'Upload additional files', ['umsaetze.csv', 'nordhafen-kauf.pdf']);
  await expect(page.getByText('nordhafen-kauf.pdf')).toBeVisible();

  // One message for four files: the second round has neither repeated the error nor added another.
  await expect(page.getByText('This document cannot be imported.')).toHaveCount(1);
  const start = page.getByRole('button', { name: 'Import files' });
  await expect(start).toBeDisabled();
  await page.getByRole('button', { name: 'Delete: holiday.csv' }).click();
  await start.click();

  await expect(page.getByText('2 Transactions already exist')).toBeVisible();
  await expect(page.getByText('01.03')).toBeVisible();
  // The next row comes to the position of the mouse, and must not take the second click.
  await page.getByRole('button', { name: 'Ignore: SAP SE' }).first().dblclick();
  await expect(page.getByText('Received x4 Dividends at €2.20')).toBeVisible();
  // Takes the ignored transaction back in, so it counts in the units below.
  await page.getByRole('button', { name: 'Import: SAP SE' }).click();

  await expect(page.getByRole('tab', { name: 'Nordhafen Bank' })).toBeVisible();
  // The exact match keeps x4 from also being found in a longer text such as the dividend row.
  for (const units of ['x7', 'x26.5', 'x4', 'x5', 'x12', 'x0.00000412']) {
    await expect(page.getByText(units, { exact: true })).toBeVisible();
  }
});
