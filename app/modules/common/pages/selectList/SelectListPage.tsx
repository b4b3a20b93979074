import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyQuery, ListCall } from '@/api/Calls';
import type { FormValues } from '@/form/fields';
import { ChoiceRow } from '@/kit/choosing/ChoiceRow';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import type { LetterGroup } from '@/kit/choosing/LetterGroup';
import { LetterGroups } from '@/kit/choosing/LetterGroups';
import { OwnOnly } from '@/kit/filters/OwnOnly';
import { newCustomerOptions } from '@/modules/component/party/newCustomerOptions';
import { RecordList } from '@/kit/screen/RecordList';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { useParams } from '@/kit/screen/useParams';
import type { SelectListConfig } from '@/modules/component/selectList/SELECT_TYPE';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { ListTotal } from '@/VyComponent/base/list/ListTotal';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { VyText } from '@/VyComponent/base/VyText';
import { choiceContents, type ListedRow } from './choiceContents';
import { hasOwnFilter, pagedQuery } from './listQuery';

interface SelectListParams {
  /** Defines the list: its endpoint, fields and search. */
  type: SelectListConfig;
  /** Called with the picked row once this screen has closed. `label` is the text that the row was shown with. */
  selectListener?: (row: ListedRow & { label: string; value: unknown }) => void;
}

declare module '@/services/screens' {
  interface Screens {
    SelectListPage: SelectListParams;
  }
}

declare module '@/services/events' {
  interface AppEvents {
    /** A record that was created from a selection list, as it was saved. */
    BUSINESS_NEW_CUSTOMER: FormValues;
    BUSINESS_NEW_PROJECT: FormValues;
  }
}

/** Lets the user pick a record from one of the server's lists. */
export function SelectListPage() {
  const { type, selectListener } = useParams<'SelectListPage'>();
  return type && <SelectList type={type} selectListener={selectListener} />;
}

function SelectList({ type, selectListener }: SelectListParams) {
  const { API, labelField = 'name', valueField = 'id', itemHeight = 40, param } = type;
  const { paging = false, selectType: kind, acceptNewCustomer, acceptNewProject } = type;
  const [text, setText] = useState('');
  const [own, setOwn] = useState(true);
  const [list, setList] = useState<VyFlatListHandle<ListedRow> | null>(null);

  const lookOf = (row: ListedRow) => {
    const label = (row[labelField] as string | undefined) ?? '';
    return kind ? choiceContents[kind](row, { label, ...type }) : { title: label };
  };
  const selectRow = (row: ListedRow) =>
    selectListener?.({ ...row, label: lookOf(row).title, value: row[valueField] });
  const press = (row: ListedRow) => {
    if (kind === 'channel') return $navigate('ChannelDetails', { userId: row.userId });
    $goBack();
    selectRow(row);
  };
  // The form that creates a record closes this screen as well.
  useDeviceEvent(acceptNewCustomer && 'BUSINESS_NEW_CUSTOMER', selectRow);
  useDeviceEvent(acceptNewProject && 'BUSINESS_NEW_PROJECT', selectRow);

  const choice = (row: ListedRow) => (
    <ChoiceRow {...lookOf(row)} indexed={!paging} height={itemHeight} onPress={() => press(row)} />
  );
  const matchesText = (row: ListedRow) => lookOf(row).title.toLowerCase().includes(text.toLowerCase());

  const isSuggestion = kind === 'channelCustomer';
  return (
    <ChoosingScreen
      title={type.PageName}
      titleBar={{
        optionsIcon: 'option_icon_add_circle',
        options: acceptNewCustomer ? newCustomerOptions({ emitType: 'BUSINESS_NEW_CUSTOMER' }) : undefined,
        rightIcon: 'option_icon_add_circle',
        rightIconTintColor: color.text_primary,
        rightLabel: '新增工程',
        rightOnPress:
          !!acceptNewProject &&
          userStore.checkAuthority(Authority.project.add) &&
          (() => $navigate('NewProject', { emitType: 'BUSINESS_NEW_PROJECT' })),
      }}
      placeholder={type.searchPlaceholder}
      pause={500}
      onSearch={isSuggestion ? undefined : setText}
    >
      {isSuggestion && <VyText style={styles.banner}>可能关联的客户</VyText>}
      {paging ? (
        <>
          {hasOwnFilter(type) && (
            <View style={styles.count}>
              {list && <ListTotal list={list} showsZeroTotal title="条数据" />}
              <OwnOnly text="仅看关联与我创建的" value={own} onChange={setOwn} />
            </View>
          )}
          <RecordList
            load={API as ListCall<ListedRow, AnyQuery>}
            pageSize={20}
            query={pagedQuery(type, { text, own })}
            card={choice}
            fRef={setList}
            ItemSeparatorComponent={null}
          />
        </>
      ) : (
        <LetterGroups
          load={API as (query: AnyQuery) => Promise<LetterGroup<ListedRow>[]>}
          query={{ name: '', ...param }}
          row={choice}
          rowHeight={itemHeight}
          filter={text ? matchesText : undefined}
        />
      )}
    </ChoosingScreen>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: px2dp(15),
    paddingVertical: px2dp(8),
    color: 'white',
    backgroundColor: color.red,
  },
  count: { flexDirection: 'row', alignItems: 'flex-end' },
});
