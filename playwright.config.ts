import { defineConfig } from '@playwright/test';
import { existsSync } from 'node:fs';

// The headless shell, which Playwright also uses where it installs the browser itself, needs half the processor time.
const chromium = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome']
  .map(name => `/usr/bin/${name}`)
  .find(existsSync);

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // On a busy machine a journey may run out of time; one that passes only at its second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  // Both are for a machine that does ten other things: nothing takes as long, save where it fails.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM ?? chromium },
  },
});
