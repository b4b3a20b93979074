import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    /** All parameters are passed on to the page. */
    CustomWebView: { uri: string; title?: string; [param: string]: unknown };
  }
}

/** A page of the admin web site that fills the screen and brings its own title bar. */
export function CustomWebView() {
  const params = useParams<'CustomWebView'>();
  const { uri = '', title } = params;
  return (
    <View style={styles.screen}>
      <BusinessWebView uri={uri} routeParams={params} titleBar={<VyTitleBar title={title} />} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
