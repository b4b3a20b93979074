import { StyleSheet, View } from 'react-native';
import { useParams } from '@/modules/component/screen/useParams';
import { WebPage } from '@/platform/WebPage';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export function PrivacyAgreement() {
  const { title, uri = '' } = useParams<{ title: string; uri: string }>();
  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      <WebPage uri={uri} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
