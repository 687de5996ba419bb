import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  VideoExportPreset,
} from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import { beginTransfer } from '@/notices/transfers';
import { cleanFileName, documentTypes, typeOf } from '@/utils/fileTypes';
import { randomID } from '@/utils/ids';

import { copyFile } from '../files';
import { dropFile, takeFromCache } from '../keptFiles';
import { openAppSettings } from '../links';
import { beingMade } from './making';
import { type Drawing, redraw, type Region } from './redraw';

export type { Region };

export interface PickedFile {
  /** Unique, unlike the name, which can repeat or be made up by the phone. */
  id: string;
  uri: string;
  name: string;
  type: string;
  /** In bytes. */
  size?: number;
  /** Size of a photo, in pixels. */
  width?: number;
  height?: number;
}

export interface PhotoSize {
  /** Pixels of the longest side. */
  side?: number;
  /** Maximum height in pixels, if it is lower than the maximum width. */
  height?: number;
  /** Of the JPEG, 0 to 1. */
  quality?: number;
}

interface Source {
  uri: string;
  fileName?: string | null;
}

async function redrawn(uri: string, drawing: Drawing) {
  const photo = await redraw(uri, drawing);
  return { ...photo, uri: takeFromCache(photo.uri) };
}

/**
 * Turns a picked photo into a JPEG that is small enough for a poor network. Deletes the source, a copy of
 * several megabytes that the camera or the library has made for the app.
 */
export async function photoOf(
  { uri, fileName }: Source,
  { side = 1500, height = side, quality = 0.7 }: PhotoSize = {},
) {
  const id = randomID();
  const name = `${cleanFileName(fileName || id).replace(/\.\w+$/, '')}.jpg`;
  const drawn = await redrawn(uri, { within: { width: side, height }, quality });
  const photo: PickedFile = { id, name, type: 'image/jpeg', ...drawn };
  dropFile(uri);
  return photo;
}

/** A photo that was cut out of another, with its size in pixels. */
export interface CroppedPhoto extends PickedFile {
  width: number;
  height: number;
}

/** Cuts a part out of a photo; it comes in the given size, or as large as it is there. */
export async function cropPhoto(
  { uri, name, type }: PickedFile,
  region: Region,
  { width, height }: Omit<Region, 'left' | 'top'> = region,
  quality = 1,
): Promise<CroppedPhoto> {
  const size = { width, height };
  return { id: randomID(), name, type, ...(await redrawn(uri, { region, size, quality })) };
}

/** Turns a photo clockwise by 90 degrees. */
export const turnPhoto = async (photo: PickedFile): Promise<PickedFile> => ({
  ...photo,
  ...(await redrawn(photo.uri, { turned: true, quality: 1 })),
});

const ANDROID_10 = 29;

/** Before Android 10, the camera app also needs the right to store the photo. */
async function storageAllowed(): Promise<boolean> {
  if (Platform.OS !== 'android' || Number(Platform.Version) >= ANDROID_10) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
}

async function cameraAllowed(): Promise<boolean> {
  const { granted } = await requestCameraPermissionsAsync();
  if (granted && (await storageAllowed())) return true;
  const what = granted ? 'bộ nhớ' : 'camera';
  const [title, reason] = [`Yêu cầu truy cập ${what}`, `QELOffice cần truy cập ${what} để chụp ảnh`];
  if (await dialogs.ask(title, reason, ['Mở cài đặt'])) openAppSettings();
  return false;
}

/** What was picked can be broken, or lie in a cloud out of reach: the user is told, and the result is `none`. */
const tellsFailure =
  <A extends unknown[], R>(what: string, none: R, pick: (...options: A) => Promise<R>) =>
  async (...options: A): Promise<R> => {
    try {
      return await beingMade(pick(...options));
    } catch {
      void dialogs.tell('', `Không lấy được ${what}, hãy thử lại!`, 'error');
      return none;
    }
  };

const noFiles: PickedFile[] = [];

/** Like all functions here, returns no file if the user cancels. */
export const takePhoto = tellsFailure('ảnh', noFiles, async (size?: PhotoSize) => {
  if (!(await cameraAllowed())) return [];
  const { assets } = await launchCameraAsync({ mediaTypes: 'images' });
  return photosOf(assets, size);
});

/** Some phones let the user choose more than `limit`. */
export const choosePhotos = tellsFailure('ảnh', noFiles, async (limit: number, size?: PhotoSize) =>
  photosOf(await fromLibrary('images', limit), size),
);

const videosOf = (assets: ImagePickerAsset[] | null) =>
  (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) =>
    pickedFile(uri, fileName, mimeType ?? 'video/mp4', fileSize),
  );

export const chooseVideos = tellsFailure('video', noFiles, async (limit: number) =>
  videosOf(await fromLibrary('videos', limit)),
);

export const takeVideo = tellsFailure('video', noFiles, async () => {
  if (!(await cameraAllowed())) return [];
  return videosOf((await launchCameraAsync({ mediaTypes: 'videos' })).assets);
});

/** Returns a photo or video that was taken before the phone closed the app. */
export const takeBack = tellsFailure('ảnh', noFiles, async (uri: string, size?: PhotoSize) => {
  if (typeOf(uri)?.startsWith('video')) return [pickedFile(uri)];
  return [await photoOf({ uri }, size)];
});

/** Copies a picked file. The user sees a sign if that takes long, as the file may have to come from a cloud. */
async function fetchPicked(uri: string, ending?: string): Promise<string> {
  const transfer = beginTransfer('download');
  const timer = setInterval(() => transfer.tell(0, 0), 1000);
  try {
    return await copyFile(uri, ending);
  } finally {
    clearInterval(timer);
    transfer.end();
  }
}

/** PDF and office files, where wanted pictures too. */
export const chooseDocuments = tellsFailure(
  'tệp',
  noFiles,
  async ({ multiple = false, pictures = false }: { multiple?: boolean; pictures?: boolean } = {}) => {
    const type = pictures ? ['image/*', ...documentTypes] : documentTypes;
    // Android's picker would copy files from a cloud on the thread that draws, and freeze the app meanwhile.
    const copiesHere = Platform.OS === 'android';
    const { assets } = await getDocumentAsync({ type, multiple, copyToCacheDirectory: !copiesHere });
    return Promise.all(
      (assets ?? []).map(async ({ uri, name, mimeType, size }) => {
        // Some screens know a PDF by the ending of its address.
        const copy = copiesHere ? await fetchPicked(uri, /\.\w+$/.exec(name)?.[0]) : uri;
        return pickedFile(copy, name, mimeType, size);
      }),
    );
  },
);

const AVATAR = { width: 400, height: 400 };

/** A square picture for an avatar, cut by the user where the phone offers it, else out of the middle. */
export const pickAvatar = tellsFailure('ảnh', undefined, async (fromCamera: boolean = false) => {
  if (fromCamera && !(await cameraAllowed())) return undefined;
  const { assets } = await (fromCamera ? launchCameraAsync : launchImageLibraryAsync)({
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [1, 1],
    shape: 'oval',
  });
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  const { uri, width, height } = asset;
  const side = Math.min(width, height);
  const region = {
    left: Math.floor((width - side) / 2),
    top: Math.floor((height - side) / 2),
    width: side,
    height: side,
  };
  return { path: (await redraw(uri, { region, size: AVATAR, quality: 0.8 })).uri };
});

async function fromLibrary(mediaTypes: 'images' | 'videos', limit: number) {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes,
    allowsMultipleSelection: limit > 1,
    // For phones, 0 is no limit.
    selectionLimit: Number.isFinite(limit) ? limit : 0,
    orderedSelection: true,
    // An iPhone's own MOV files don't play everywhere: it makes them MP4.
    videoExportPreset: VideoExportPreset.H264_1280x720,
  });
  return assets;
}

async function photosOf(assets: ImagePickerAsset[] | null, size?: PhotoSize) {
  const photos: PickedFile[] = [];
  // One after another: several whole photos at once are more than a small phone can hold.
  for (const asset of assets ?? []) photos.push(await photoOf(asset, size));
  return photos;
}

function pickedFile(uri: string, named?: string | null, type?: string, size?: number): PickedFile {
  const name = cleanFileName(named || uri);
  return {
    id: randomID(),
    uri: takeFromCache(uri),
    name,
    type: typeOf(name) ?? type ?? 'application/octet-stream',
    size,
  };
}
