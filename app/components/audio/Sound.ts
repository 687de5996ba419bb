import { type Audio, type AudioReport, openAudio } from '@/platform/audio';
import { Listeners } from '@/utils/listeners';

interface SoundState {
  paused: boolean;
  /** In whole seconds; 1 until the sound has loaded. */
  totalLength: number;
  currentPosition: number;
}

const REWIND = 500;

const opened = new Set<Sound>();

/** Pauses all sounds, so that something else can be heard. */
export const pauseSounds = () => opened.forEach(sound => sound.pause());

/** One sound, which goes on whether its player is in view or not. */
export class Sound {
  private state: SoundState = { paused: true, totalLength: 1, currentPosition: 0 };
  private audio?: Audio;
  private listeners = new Listeners();
  private rewind?: ReturnType<typeof setTimeout>;

  get isOpen() {
    return this.audio !== undefined;
  }

  subscribe = this.listeners.subscribe;

  getState = () => this.state;

  private change(changed: Partial<SoundState>) {
    this.state = { ...this.state, ...changed };
    this.listeners.tell();
  }

  open(uri: string) {
    this.release();
    this.audio = openAudio(uri, report => this.follow(report));
    if (this.state.currentPosition) this.audio.seek(this.state.currentPosition);
    opened.add(this);
  }

  play = () => {
    this.endRewind();
    this.change({ paused: false });
    this.audio?.play();
  };

  pause = () => {
    this.audio?.pause();
    this.change({ paused: true });
  };

  /** A sound that isn't open yet will start at this position. */
  seek(seconds: number) {
    const currentPosition = Math.round(seconds);
    this.audio?.seek(currentPosition);
    this.change({ currentPosition });
  }

  release() {
    this.endRewind();
    this.audio?.release();
    this.audio = undefined;
    opened.delete(this);
  }

  private endRewind() {
    clearTimeout(this.rewind);
    this.rewind = undefined;
  }

  private follow({ duration, currentTime, playing, ended, failed }: AudioReport) {
    if (failed) {
      this.release();
      return this.change({ paused: true });
    }
    if (duration > 0) this.change({ totalLength: Math.floor(duration) });
    if (ended) {
      // Shows the end position for a moment before going back to the start.
      this.audio?.pause();
      this.audio?.seek(0);
      this.endRewind();
      this.rewind = setTimeout(() => {
        this.endRewind();
        this.change({ currentPosition: 0, paused: true });
      }, REWIND);
    } else if (!this.rewind) {
      if (playing !== undefined) this.change({ paused: !playing });
      if (!this.state.paused) this.change({ currentPosition: Math.floor(currentTime) });
    }
  }
}
