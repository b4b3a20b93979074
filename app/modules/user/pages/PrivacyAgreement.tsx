import { StyleSheet, View } from 'react-native';
import { useParams } from '@/modules/component/screen/useParams';
import { WebPage } from '@/platform/WebPage';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    PrivacyAgreement: { title: string; uri: string };
  }
}

export function PrivacyAgreement() {
  const { title, uri = '' } = useParams<'PrivacyAgreement'>();
  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      <WebPage uri={uri} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
