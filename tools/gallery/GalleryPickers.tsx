import { FeatureScreen } from '@/components/FeatureScreen';

export default function GalleryPickers() {
  return <FeatureScreen title="Pickers" />;
}
