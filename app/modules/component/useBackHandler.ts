import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';
import { StorageUtil } from '@/services/StorageUtil';

const EXIT_WINDOW = 1000;

/** On the screens without a way back: the first press of the back button warns, a second one leaves the app. */
export function useBackHandler(): void {
  const armed = useRef(false);

  useFocusEffect(
    useCallback(() => {
      const press = async () => {
        if (armed.current) {
          armed.current = false;
          return BackHandler.exitApp();
        }
        // In the outside CRM page the button also steps back in the page, so no warning there.
        const flag = await StorageUtil.getItem<{ inDidudaTab?: boolean }>('diduda_tab_flag');
        if (!flag?.inDidudaTab) $toast('再次触发退出APP！');
        armed.current = true;
        setTimeout(() => (armed.current = false), EXIT_WINDOW);
      };
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        void press();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );
}
