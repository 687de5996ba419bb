import { FeatureScreen } from '@/components/FeatureScreen';

export default function GalleryMedia() {
  return <FeatureScreen title="Media" />;
}
