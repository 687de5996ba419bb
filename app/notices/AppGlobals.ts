import type { ToastShowParams } from 'react-native-toast-message';

import type { AlertIcon } from '@/components/alerts/AlertCard';

import { noticeName } from './senders';

export interface LoadingOptions {
  useModal?: boolean;
  isNoOverlay?: boolean;
  useSpinner?: boolean;
}

export interface Alert {
  icon: AlertIcon;
  /** A number, such as the status of a failed reply, isn't shown. */
  title?: string | number;
  message?: string;
  /** What it is about, where the user sees something else by now. */
  about?: string;
  okLabel?: string;
  cancelLabel?: string;
  onOk?: () => void;
  /** Also what makes the second button appear. */
  onCancel?: () => void;
  /** It went unanswered: another alert has taken its place, or the user has gone on without it. */
  onReplaced?: () => void;
}

export interface AlertHandle {
  show: (alert: Alert) => void;
  hide: () => void;
  /** Closes it unanswered. */
  drop: () => void;
}

export interface LoadingHandle {
  set: (show: boolean, options: LoadingOptions) => void;
  cover: () => () => void;
}

export interface ToastHandle {
  show: (toast: ToastShowParams) => void;
}

/** That something went well is read at a glance, and the user wants to go on with what lies under it. */
const briefly = { visibilityTime: 4000 };

/** The root's alert, loading sign and toasts, within reach of any code. Silent until the root is drawn. */
export const AppGlobals = {
  AlertModal: null as AlertHandle | null,
  Loading: null as LoadingHandle | null,
  Toast: null as ToastHandle | null,

  showAlert(icon: AlertIcon, title: string | number, message = '', onOk?: () => void, onCancel?: () => void) {
    AppGlobals.AlertModal?.show({ icon, title, message, about: noticeName()(), onOk, onCancel });
  },
  hideAlert() {
    AppGlobals.AlertModal?.hide();
  },
  setLoading(show: boolean, options: LoadingOptions = {}) {
    AppGlobals.Loading?.set(show, options);
  },
  /** The same for the screen in front alone, until what is given back is called. */
  coverScreen: () => AppGlobals.Loading?.cover() ?? (() => {}),
  /** For what the user waits for on a screen that reads its own data in peace. */
  async coverUntil(ended: Promise<unknown>) {
    const uncover = AppGlobals.coverScreen();
    await ended;
    uncover();
  },
  showToast(toast: ToastShowParams) {
    AppGlobals.Toast?.show({
      ...(toast.type === 'success' && briefly),
      ...toast,
      text2: toast.text2 ?? noticeName()(),
    });
  },
};
