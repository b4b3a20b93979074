import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { onBackButton } from '@/platform/backButton';
import { leaveApp } from '@/platform/leaveApp';
import { StorageUtil } from '@/services/phone/StorageUtil';

const EXIT_WINDOW = 1000;

/** In the outside CRM page the button also steps back in the page, so there it needs no warning. */
const isCrmPage = () =>
  StorageUtil.getItem<{ inDidudaTab?: boolean }>('diduda_tab_flag').then(
    flag => flag?.inDidudaTab === true,
    () => false,
  );

/** On the screens without a way back: the first press of the back button warns, a second one leaves the app. */
export function useBackHandler(): void {
  const armed = useRef(false);

  useFocusEffect(
    useCallback(() => {
      const press = async () => {
        if (armed.current) {
          armed.current = false;
          return leaveApp();
        }
        if (!(await isCrmPage())) $toast('再次触发退出APP！');
        armed.current = true;
        setTimeout(() => (armed.current = false), EXIT_WINDOW);
      };
      return onBackButton(() => {
        void press();
        return true;
      });
    }, []),
  );
}
