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
  /** Name of the screen that the alert is about, if the user is on another one by now. */
  about?: string;
  okLabel?: string;
  cancelLabel?: string;
  onOk?: () => void;
  /** The second button appears only if this is set. */
  onCancel?: () => void;
  /** Called if the alert closes without an answer: another one has replaced it, or the user has left. */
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
  hide: () => void;
}

/** Success messages are short and disappear sooner, as the user wants to go on with what they cover. */
const briefly = { visibilityTime: 4000 };

/**
 * The app's alert, loading indicator and toasts, callable from any code. Nothing is shown until `AppRoot` has
 * rendered them.
 */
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
  /** Shows a loading overlay over the current screen only, until the returned function is called. */
  coverScreen: () => AppGlobals.Loading?.cover() ?? (() => {}),
  /**
   * Covers the screen until the promise resolves, for actions on screens that load their own data without an
   * overlay.
   */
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
  hideToast() {
    AppGlobals.Toast?.hide();
  },
};
