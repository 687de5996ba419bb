import { FeatureScreen } from '@/components/FeatureScreen';

export default function GalleryScanner() {
  return <FeatureScreen title="Scanner" />;
}
