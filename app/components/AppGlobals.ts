import type { AlertIcon } from './alerts/AlertCard';

export interface LoadingOptions {
  useModal?: boolean;
  isNoOverlay?: boolean;
  useSpinner?: boolean;
}

export interface AlertHandle {
  show: (icon: AlertIcon, title: string, message?: string, onOk?: () => void, onCancel?: () => void) => void;
  hide: () => void;
}

export interface LoadingHandle {
  set: (show: boolean, options: LoadingOptions) => void;
}

/** The root's one alert and one loading sign, within reach of any code. Silent until the root is drawn. */
export const AppGlobals = {
  AlertModal: null as AlertHandle | null,
  Loading: null as LoadingHandle | null,

  showAlert(...alert: Parameters<AlertHandle['show']>) {
    AppGlobals.AlertModal?.show(...alert);
  },
  hideAlert() {
    AppGlobals.AlertModal?.hide();
  },
  setLoading(show: boolean, options: LoadingOptions = {}) {
    AppGlobals.Loading?.set(show, options);
  },
};
