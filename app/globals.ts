import type { CommonModalOptions } from '@/navigation/CommonModal';
import { NavigationService } from '@/navigation/NavigationService';
import { getLogger, type Logger } from '@/services/getLogger';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { show, showLong, showTop, type ToastOptions } from '@/services/notices/toast';
import type { OpenScreen } from '@/services/screens';
import { showAlert } from '@/VyComponent/base/showAlert';

/** Functions that any code may call without importing them. */
declare global {
  /**
   * Opens the screen with that name. If it is already open, returns to it with the new parameters, unless it is below a
   * screen opened by a notification, or shows another web page.
   */
  var $navigate: OpenScreen;
  /** Opens a new screen with that name, even if one is open already. */
  var $push: OpenScreen;
  /** Replaces the current screen. */
  var $replace: OpenScreen;
  /** Opens the named screen and closes all others. */
  var $reset: OpenScreen;
  var $pop: (count?: number) => void;
  var $goBack: () => void;
  var $showCommonModal: (options: CommonModalOptions) => void;
  var $hideCommonModal: (callback?: () => void) => void;
  var $logger: Logger;
  var $log: (...values: unknown[]) => void;
  var $error: (...values: unknown[]) => void;
  var $debug: (...values: unknown[]) => void;
  var $warn: (...values: unknown[]) => void;
  /** A short toast; the same text again within two seconds is dropped. */
  var $toast: (text: string, options?: ToastOptions) => void;
  var $toastTop: (text: string) => void;
  var $longToast: (text: string, options?: ToastOptions) => void;
  /** Shows an alert above everything else. Resolves with the label of the pressed button, or with an empty text. */
  var $alert: typeof showAlert;
  var $showLoading: (options?: LoadingOptions) => void;
  var $hideLoading: () => void;
}

const logger = getLogger('Global');

Object.assign(globalThis, {
  $navigate: NavigationService.navigate,
  $push: NavigationService.push,
  $replace: NavigationService.replace,
  $reset: NavigationService.reset,
  $pop: NavigationService.pop,
  $goBack: NavigationService.goBack,
  $showCommonModal: NavigationService.showCommonModal,
  $hideCommonModal: NavigationService.hideCommonModal,
  $logger: logger,
  $log: logger.info,
  $error: logger.error,
  $debug: logger.debug,
  $warn: logger.warn,
  $toast: show,
  $toastTop: showTop,
  $longToast: showLong,
  $alert: showAlert,
  $showLoading: showLoading,
  $hideLoading: hideLoading,
});
