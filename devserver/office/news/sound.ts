const RATE = 8000;
const SECONDS = 75;
/** Frequencies in Hz, one note per second. */
const melody = [262, 330, 392, 523, 392, 330, 294, 349, 440, 349, 294, 247];

/** A quiet tune as a WAV file, in place of a spoken programme. */
export function tune(): Buffer {
  const length = RATE * SECONDS;
  const file = Buffer.alloc(44 + length);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(length, 40);
  for (let sample = 0; sample < length; sample++) {
    const time = sample / RATE;
    const loudness = 40 * Math.exp(-3 * (time % 1));
    const note = melody[Math.floor(time) % melody.length];
    file[44 + sample] = 128 + Math.round(loudness * Math.sin(2 * Math.PI * note * time));
  }
  return file;
}
