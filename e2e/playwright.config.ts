import { defineConfig } from '@playwright/test';

/** The screen size of the design, for which the application doesn't scale its elements. */
const phone = { width: 375, height: 812 };

export default defineConfig({
  testMatch: '*.test.ts',
  outputDir: '../.cache/e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // `npm test` lists at its end what needed the second try.
  retries: 1,
  // Long, for busy machines. Passing tests don't become slower by it.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: phone,
    screen: phone,
    testIdAttribute: 'data-testid',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.KORVANE_BROWSER || undefined },
  },
});
