import { WarningBanner } from '../unsaved/WarningBanner';

interface Props {
  /** What the photos belong to, such as the titles of their criteria. */
  failed: readonly string[];
  sendAgain: () => void;
}

/** Banner for check sheets with `useUploads`: names the photos that couldn't be uploaded, and offers a retry. */
export const FailedPhotosBanner = ({ failed, sendAgain }: Props) =>
  failed.length > 0 && (
    <WarningBanner
      text={`Ảnh chưa gửi được: ${failed.join(', ')}`}
      button="Gửi lại ảnh"
      onPress={sendAgain}
    />
  );
