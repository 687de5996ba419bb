import { type Audio, type AudioReport, openAudio } from '@/platform/audio';

interface SoundState {
  paused: boolean;
  /** In whole seconds; 1 until the sound has loaded. */
  totalLength: number;
  currentPosition: number;
}

const REWIND = 500;

/** One sound, which goes on whether its player is in view or not. */
export class Sound {
  private state: SoundState = { paused: true, totalLength: 1, currentPosition: 0 };
  private audio?: Audio;
  private listeners = new Set<() => void>();
  private rewind?: ReturnType<typeof setTimeout>;

  get isOpen() {
    return this.audio !== undefined;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  getState = () => this.state;

  private change(changed: Partial<SoundState>) {
    this.state = { ...this.state, ...changed };
    this.listeners.forEach(listener => listener());
  }

  open(uri: string) {
    this.release();
    this.audio = openAudio(uri, report => this.follow(report));
  }

  play = () => {
    clearTimeout(this.rewind);
    this.audio?.play();
    this.change({ paused: false });
  };

  pause = () => {
    this.audio?.pause();
    this.change({ paused: true });
  };

  /** Goes on from there. */
  seek = (seconds: number) => {
    const currentPosition = Math.round(seconds);
    this.audio?.seek(currentPosition);
    this.change({ currentPosition });
    this.play();
  };

  release() {
    clearTimeout(this.rewind);
    this.audio?.release();
    this.audio = undefined;
  }

  private follow({ duration, currentTime, ended }: AudioReport) {
    if (duration > 0) this.change({ totalLength: Math.floor(duration) });
    if (!ended) {
      if (!this.state.paused) this.change({ currentPosition: Math.floor(currentTime) });
      return;
    }
    // The end can be read for a moment.
    this.audio?.pause();
    this.audio?.seek(0);
    clearTimeout(this.rewind);
    this.rewind = setTimeout(() => this.change({ currentPosition: 0, paused: true }), REWIND);
  }
}
