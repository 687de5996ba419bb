import * as ImagePicker from 'expo-image-picker';

export interface PickedImage {
  path: string;
  name?: string;
  mime?: string;
}

/** A square picture from the phone's library, small enough for an avatar; nothing when the user picks none. */
export async function pickAvatar(): Promise<PickedImage | undefined> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [1, 1],
    quality: 0.7,
  });
  const picked = assets?.[0];
  return picked && { path: picked.uri, name: picked.fileName ?? undefined, mime: picked.mimeType };
}
