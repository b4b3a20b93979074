import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarLink } from '@/kit/screen/BarLink';
import { useParams } from '@/kit/screen/useParams';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import type { AdminPageHandle } from '@/kit/webPages/AdminPage';
import { H5WebContainer } from '@/kit/webPages/H5WebContainer';
import { userStore } from '@/stores/userStore';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { jobShare } from './jobShare';

declare module '@/services/screens' {
  interface Screens {
    MobileWebView: {
      uri: string;
      title?: string;
      /** Entries of the title bar's menu, which the page handles. Only `DELETE_DEVICE_INVENTORY` is supported. */
      actions?: { key: string; label: string }[];
      /** Sends the page a message each time its screen gets focus. */
      needGobackCallback?: boolean;
      /** The page has a title bar of its own. */
      needHideTitleBar?: boolean;
      /** Shows the title in white on a red gradient. */
      isGradients?: boolean;
      rightButtonActionType?: 'share';
      /** The id of the job to share. */
      id?: string | number;
      description?: string;
    };
  }
}

const DELETE = 'DELETE_DEVICE_INVENTORY';

/** A page of the admin web site below the app's own title bar. Most are about merchants' devices and warehouses. */
export function MobileWebView() {
  const params = useParams<'MobileWebView'>({ actions: [] });
  const { title = 'MobileWebView', actions = [], needGobackCallback, needHideTitleBar, isGradients } = params;
  const page = useRef<AdminPageHandle>(null);
  const { showShareModel } = useShareModel();

  useFocusEffect(
    useCallback(() => {
      if (needGobackCallback) page.current?.postMessage('goBackCallback');
    }, [needGobackCallback]),
  );

  const options = actions
    .filter(({ key }) => key === DELETE)
    .map(({ label }) => ({
      name: label,
      code: userStore.Authority.merchantCenter.device.delete,
      onPress: () => page.current?.postMessage('deleteDeviceInventory'),
    }));

  const titleBar = (
    <VyTitleBar
      title={title}
      isGradients={isGradients}
      options={options}
      rightComponent={
        params.rightButtonActionType === 'share' && (
          <BarLink
            title="分享"
            color={isGradients ? 'white' : undefined}
            onPress={() => showShareModel({ params: jobShare(params) })}
          />
        )
      }
    />
  );

  return (
    <View style={styles.screen}>
      {!needHideTitleBar && titleBar}
      <H5WebContainer ref={page} params={params} titleBar={needHideTitleBar && titleBar} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
