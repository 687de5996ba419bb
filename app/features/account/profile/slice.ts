/*
 * Creates a slice for the profile page and one for each kind of change, so that their states stay
 * apart.
 */
import { featureSlice } from '@/store/featureSlice';

export const PREFIX = 'app/features/profile/';

export const ProfileSlice = featureSlice('Profile', {});
export const EmailSlice = featureSlice('Email', {}, { creators: 'UpdateEmail' });
export const PhoneSlice = featureSlice('Phone', {}, { creators: 'UpdatePhone' });
export const PasswordSlice = featureSlice('Password', {}, { creators: 'UpdatePassword' });
