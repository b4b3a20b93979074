import { StyleSheet, View } from 'react-native';
import { STATIC_PATH } from '@/config/env';
import { originOf } from '@/services/webPages/pageAddress';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { PageHost } from './PageHost';

interface StaticPageProps {
  title?: string;
  uri: string;
}

/** These pages only show texts, so all their messages are ignored. */
const ignoreAll = () => false;

/**
 * Shows one of our texts under a title, such as an agreement. Pages of other sites are refused, as they could pass for
 * ours.
 */
export const StaticPage = ({ title, uri }: StaticPageProps) => (
  <View style={styles.screen}>
    <VyTitleBar title={title} />
    {originOf(uri) === originOf(STATIC_PATH) ? (
      <PageHost ref={null} uri={uri} isTrusted={ignoreAll} field="type" requests={{}} hostOf={ignoreAll} />
    ) : (
      <Placeholder text="无法打开该页面" />
    )}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
