import { main } from '@/config/endpoints';

export const Endpoints = {
  LOGIN: main('auth/login'),
  RESUME_LOGIN: main('auth/resume'),
  RESET_PASSWORD: main('auth/reset-password'),
  CONFIRM_RESET_PASSWORD: main('auth/reset-password/confirm'),
  APP_VERSION: main('app-version'),
};
