/*
 * Takes a photo through picking, cropping and text recognition, then draws it with outlines over
 * the recognised text. `picked` feeds the cropper, `photo` is what came out of it, and `result`
 * arrives last. The two switches change just what is outlined, without recognising again.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AppSwitch } from '@/components/buttons/AppSwitch';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { choosePhotos, type CroppedPhoto, type PickedFile } from '@/platform/filePicker';
import { type RecognizedText, recognizeText } from '@/platform/textRecognition';
import { AppTexts, heightShare, scaleSize, screenWidth } from '@/theme';

import { RecognizedTextOverlay } from '../RecognizedTextOverlay';

/** Tries out how the text on photos is recognised. */
export default function TextRecognitionTestScreen() {
  const [picked, setPicked] = useState<PickedFile>();
  const [photo, setPhoto] = useState<CroppedPhoto>();
  const [result, setResult] = useState<RecognizedText>();
  const [showBlocks, setShowBlocks] = useState(true);
  const [showWords, setShowWords] = useState(false);

  const choose = async () => {
    // The old outlines go before the picker opens, so they can't end up over the next photo while
    // it is still being recognised.
    setResult(undefined);
    // With nothing chosen the first element is undefined, and `picked` is empty again.
    setPicked((await choosePhotos(1))[0]);
  };
  // The cropper's photo is cleared and the cropped picture set before the wait, so the picture
  // shows while recognition runs. A failure leaves `result` undefined: the picture stays, without
  // outlines.
  const recognize = async (cropped: CroppedPhoto) => {
    setPicked(undefined);
    setPhoto(cropped);
    setResult(await recognizeText(cropped.uri).catch(() => undefined));
  };
  // The smaller ratio makes the picture fit both limits with its proportions kept. With a width of
  // 400 and a height limit of 240, a photo of 1000 by 1200 gives 0.4 and 0.2; 0.2 wins and it is
  // drawn 200 by 240. The overlay needs this same number, or its outlines would slip off the text.
  const scale = photo ? Math.min(screenWidth / photo.width, heightShare(30) / photo.height) : 1;
  return (
    <FeatureScreen title="Text recognition">
      <View style={styles.page}>
        {photo && (
          <View style={{ height: photo.height * scale, width: photo.width * scale }}>
            <Image source={{ uri: photo.uri }} style={[StyleSheet.absoluteFill, styles.photo]} />
            {result && (
              <RecognizedTextOverlay
                blocks={result.blocks}
                showBlocks={showBlocks}
                showWords={showWords}
                scale={scale}
              />
            )}
          </View>
        )}
        <AppButton label="Choose an Image" onPress={() => void choose()} style={styles.button} />
        <Option label="Show Blocks" value={showBlocks} onChange={setShowBlocks} />
        <Option label="Show Words" value={showWords} onChange={setShowWords} />
      </View>
      <PhotoCropper photo={picked} onCropped={recognize} onCancel={() => setPicked(undefined)} />
    </FeatureScreen>
  );
}

interface OptionProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * The label is given to the switch as well, because the visible text is a separate element that a
 * screen reader wouldn't tie to it.
 */
const Option = ({ label, value, onChange }: OptionProps) => (
  <View style={styles.option}>
    <Text style={AppTexts.body}>{label}</Text>
    <AppSwitch value={value} onValueChange={onChange} aria-label={label} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', rowGap: scaleSize(16) },
  photo: { borderRadius: 10 },
  button: { minWidth: scaleSize(200) },
  option: { alignItems: 'center', columnGap: scaleSize(12), flexDirection: 'row' },
});
