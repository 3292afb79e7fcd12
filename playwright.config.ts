import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium';
import { testWorkers } from './scripts/machine';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  workers: testWorkers,
  // A test that fails now and then has found a race, in the app or in itself.
  retries: 0,
  reporter: 'line',
  timeout: 60_000,
  // Other work may slow the machine down.
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'fi-FI',
    timezoneId: 'Europe/Helsinki',
    launchOptions: { executablePath: findChromium() },
    // Filming every test takes a third of its time; the trace still shows the page at each step.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
