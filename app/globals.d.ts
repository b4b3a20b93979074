/** Functions that any code may call without importing them; AppRoot installs them (see globals.ts). */
declare global {
  /** Opens the screen of that name; one that is already open comes back to the front with the new parameters. */
  var $navigate: (name: string, params?: object) => void;
  /** Opens a new screen of that name, also when one is open already. */
  var $push: (name: string, params?: object) => void;
  /** Puts the named screen in the place of the current one. */
  var $replace: (name: string, params?: object) => void;
  /** Leaves only the named screen. */
  var $reset: (name: string, params?: object) => void;
  var $pop: (count?: number) => void;
  var $goBack: () => void;
  var $showCommonModal: (options: import('@/navigation/NavigationService').CommonModalOptions) => void;
  var $hideCommonModal: (callback?: () => void) => void;
  var $logger: import('@/services/getLogger').Logger;
  var $log: (...values: unknown[]) => void;
  var $error: (...values: unknown[]) => void;
  var $debug: (...values: unknown[]) => void;
  var $warn: (...values: unknown[]) => void;
  /** A short toast; the same text again within two seconds is dropped. */
  var $toast: (text: string, options?: import('@/services/toast').ToastOptions) => void;
  var $toastTop: (text: string) => void;
  var $longToast: (text: string, options?: import('@/services/toast').ToastOptions) => void;
  /** The system's own alert, with one button. */
  var $alert: (text: string) => void;
  var $showLoading: (options?: import('@/services/loading').LoadingOptions) => void;
  var $hideLoading: () => void;
}

export {};
