/*
 * Creates the single slice that the feature's screens and requests share.
 */
import { featureSlice } from '@/store/featureSlice';

export const TechnologySlice = featureSlice('Technology', {});
