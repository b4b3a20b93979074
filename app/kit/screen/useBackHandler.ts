import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { onBackButton } from '@/platform/backButton';
import { leaveApp } from '@/platform/leaveApp';
import { StorageUtil } from '@/services/phone/StorageUtil';

const EXIT_WINDOW = 1000;

/** On the external CRM page, the back button also goes back within the page, so no warning is shown there. */
const isCrmPage = () =>
  StorageUtil.getItem<{ inDidudaTab?: boolean }>('diduda_tab_flag').then(
    flag => flag?.inDidudaTab === true,
    () => false,
  );

/** For screens with nothing to go back to: the first press of the back button warns, a second one leaves the app. */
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
