import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { PdfDocument } from '@/VyComponent/base/PdfDocument';

declare module '@/services/screens' {
  interface Screens {
    /** Pages of the web open in `CustomWebView`. */
    WebView: { url: string };
  }
}

/** A PDF and nothing else. */
export function WebView() {
  const { url = '' } = useParams<'WebView'>();
  return (
    <View style={styles.screen}>
      <PdfDocument uri={url} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 25 } });
