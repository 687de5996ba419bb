import { featureSlice } from '@/store/featureSlice';

export const PREFIX = 'app/features/profile/';

export const ProfileSlice = featureSlice('Profile', PREFIX, 'PROFILE', {});
export const EmailSlice = featureSlice('UpdateEmail', PREFIX, 'UPDATE_EMAIL', {});
export const PhoneSlice = featureSlice('UpdatePhone', PREFIX, 'UPDATE_PHONE', {});
export const PasswordSlice = featureSlice('UpdatePassword', PREFIX, 'UPDATE_PASSWORD', {});
