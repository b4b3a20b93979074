import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { FilePager } from '@/app-components/FilePager';
import { TipBar } from '@/kit/display/TipBar';
import { DownloadAction } from '@/kit/documents/DownloadAction';
import { LoadState } from '@/kit/screen/LoadState';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { formatDate } from '@/services/dates';
import type { StoredFile } from '@/services/documents/StoredFile';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';

declare module '@/api/Calls' {
  interface Calls {
    'leagueOrder.getAllSignFiles': (query: { orderId: string }) => SignFileSection[];
  }
}

declare module '@/services/screens' {
  interface Screens {
    SectionFileViewer: {
      orderId: string;
      defaultSectionType?: string;
    };
  }
}

interface SignFileSection {
  /** ORDER; anything else is the contract. */
  type?: string;
  /** The day on which the second of the two parties signed. */
  signDate?: string;
  files?: StoredFile[] | null;
}

const kindOf = ({ type }: SignFileSection) => (type === 'ORDER' ? '订单' : '合同');

/** Shows the signed files of a joint venture: the order and the contract. */
export const SectionFileViewer = remountOnNewParams(function SectionFileViewer() {
  const { orderId, defaultSectionType = 'ORDER' } = useParams<'SectionFileViewer'>();
  const [type, setType] = useState(defaultSectionType);
  const [index, setIndex] = useState(0);
  const request = useRequest(async () =>
    (await api.leagueOrder.getAllSignFiles({ orderId }))
      .filter(({ files }) => files?.length)
      // Sections are identified by their type, so a missing type becomes ''.
      .map(section => ({ type: '', ...section })),
  );
  const sections = request.data ?? [];
  const shown = sections.length === 1 ? sections[0] : sections.find(section => section.type === type);
  const file = shown?.files?.[index];
  const choose = (next: string) => {
    setType(next);
    setIndex(0);
  };

  const names = sections.map(section => {
    const isShown = section === shown;
    return (
      <VyTouch key={section.type} disabled={isShown} onPress={() => choose(section.type)}>
        <VyText selectable={false} style={[styles.name, isShown && styles.shown]}>
          租赁{kindOf(section)}
        </VyText>
        {isShown && sections.length > 1 && <View style={styles.mark} />}
      </VyTouch>
    );
  });
  return (
    <View style={styles.screen}>
      <VyTitleBar
        titleComponent={() => <View style={styles.names}>{names}</View>}
        rightComponent={
          request.data && (
            <DownloadAction
              key={`${shown?.type} ${index}`}
              url={file?.url}
              fileName={file?.fileName || (shown && `租赁${kindOf(shown)}${formatDate(new Date())}.pdf`)}
            />
          )
        }
      />
      {shown?.signDate && (
        <TipBar
          text={`承租方与出租方于${dayjs(shown.signDate).format('YYYY年MM月DD日')}，完成租赁${kindOf(shown)}的签署。`}
        />
      )}
      {(shown || request.data?.length === 0) && (
        <FilePager
          key={shown?.type}
          files={shown?.files ?? []}
          onIndexChange={setIndex}
          renderOther={other => (
            <BusinessWebView uri="/viewer" routeParams={{ files: [other], hideBar: true }} />
          )}
        />
      )}
      {!request.data && <LoadState request={request} />}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  names: { flexDirection: 'row', gap: px2dp(16) },
  name: { fontSize: FontSize.fs_15 },
  mark: {
    position: 'absolute',
    bottom: px2dp(-4),
    alignSelf: 'center',
    width: px2dp(20),
    height: px2dp(2),
    backgroundColor: color.text_primary,
  },
  shown: { fontSize: FontSize.fs_16, fontWeight: '600' },
});
