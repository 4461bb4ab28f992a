import { defineConfig } from '@playwright/test';

/** The screen for which everything is drawn: here every scaled size is itself. */
const phone = { width: 375, height: 812 };

export default defineConfig({
  testMatch: '*.test.ts',
  outputDir: '../.cache/e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Generous, for machines that do something else as well; nobody waits for what passes.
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
