import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openAgreement } from '@/modules/user/agreements';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { ConsentDialog } from './ConsentDialog';

const DIALOG_DELAY = 350;

/** The checkbox for consent, with links to the agreements. If it isn't ticked, a dialog asks for it. */
export const ConsentRow = observer(function ConsentRow() {
  const ticked = userStore.hasReadAndAuthorize;
  /** Undefined until the dialog is first needed, so that the login screen renders without it. */
  const [asking, setAsking] = useState<boolean>();
  const justToggled = useRef(false);

  useFocusEffect(
    useCallback(() => {
      const quiet = ticked || justToggled.current || userStore.modalOnShowing;
      justToggled.current = false;
      if (quiet) return;
      const timer = setTimeout(() => setAsking(true), DIALOG_DELAY);
      return () => clearTimeout(timer);
    }, [ticked]),
  );

  const toggle = () => {
    justToggled.current = true;
    userStore.setHasReadAndAuthorize(!ticked);
    StorageUtil.setItem('hasReadAndAuthorize', !ticked);
  };

  return (
    <View style={styles.row}>
      <VyTouch onPress={toggle} role="checkbox" aria-checked={ticked} aria-label="同意注册协议及隐私政策">
        <VyImageView name={ticked ? 'icon_checked' : 'icon_unchecked'} style={styles.box} />
      </VyTouch>
      <VyText style={styles.text}>
        同意澜栖运营端《
        <VyText accessibilityRole="link" style={styles.link} onPress={() => openAgreement('protocol')}>
          注册协议
        </VyText>
        》及《
        <VyText accessibilityRole="link" style={styles.link} onPress={() => openAgreement('privacy')}>
          隐私政策
        </VyText>
        》
      </VyText>
      {asking !== undefined && <ConsentDialog visible={asking} onClose={() => setAsking(false)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: px2dp(16), height: px2dp(16), marginRight: px2dp(6) },
  text: { fontSize: px2dp(12), color: color.text_secondary },
  link: { fontSize: px2dp(12), color: color.link_color },
});
