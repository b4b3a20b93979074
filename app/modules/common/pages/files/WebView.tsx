import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { PdfDocument } from '@/VyComponent/base/PdfDocument';

declare module '@/services/screens' {
  interface Screens {
    /** Only for PDF documents: web pages open in `CustomWebView`. */
    WebView: { url: string };
  }
}

/** Shows a PDF document without a title bar. */
export function WebView() {
  const { url = '' } = useParams<'WebView'>();
  return (
    <View style={styles.screen}>
      <PdfDocument uri={url} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 25 } });
