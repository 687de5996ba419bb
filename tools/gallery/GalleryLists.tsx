import { FeatureScreen } from '@/components/FeatureScreen';

export default function GalleryLists() {
  return <FeatureScreen title="Lists" />;
}
