import { uniqBy, xor } from 'es-toolkit';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import {
  type AuthorizedOrder,
  isLocked,
  LOCKED,
  type SiteAuthorizer,
} from '@/form/authorizers/SiteAuthorizer';
import { EmptyView } from '@/kit/display/EmptyView';
import { TipBar } from '@/kit/display/TipBar';
import { BarLink } from '@/kit/screen/BarLink';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { px2dp } from '@/VyComponent/base/metrics';
import { PullToRefresh } from '@/VyComponent/base/PullToRefresh';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { AuthorizerCard } from './AuthorizerCard';
import { areSamePeople, toOrderAuthorizer, choiceProblem, personToReplace, needsIdNumber } from './choice';

declare module '@/services/screens' {
  interface Screens {
    MultipleSelectList: {
      /** The role of these people in the order, such as 现场授权人. */
      title: string;
      /** The people chosen so far. */
      value: SiteAuthorizer[];
      onChange?: (people: SiteAuthorizer[]) => void;
      customerId?: string;
      data?: AuthorizedOrder | null;
      isLeague?: boolean;
    };
  }
}

const TIP =
  '以下为承租方历史授权人，最多选择5名；仅全额预付、设备到场前用车完结后付款的线下签约订单可选择无身份证的授权人';

/** Lets the user choose who may act for a customer on site, among the people whom the customer has named before. */
export function MultipleSelectList() {
  const {
    title = '',
    value = [],
    onChange,
    customerId,
    data,
    isLeague,
  } = useParams<'MultipleSelectList'>({ value: [] });
  /** The people in the order. */
  const [named, setNamed] = useState(value);
  const [ticked, setTicked] = useState(() => value.map(({ id }) => id));

  const [isRefreshing, setIsRefreshing] = useState(false);
  const request = useRequest(() => api.customer.authorizerList({ id: customerId }), {
    refreshOnWindowFocus: true,
  });
  const known = toList<SiteAuthorizer>(request.data);
  // People in an order lack the flag `isSigner`, so it is taken from the customer's list.
  const people = uniqBy([...named, ...known], ({ id }) => id).map(person => ({
    ...person,
    isSigner: [person, ...known].some(({ id, isSigner }) => isSigner && id === person.id),
  }));

  const refreshList = async () => {
    setIsRefreshing(true);
    await request.refresh();
    setIsRefreshing(false);
  };
  const press = (person: SiteAuthorizer) => {
    if (isLocked(person, data)) return $toast(LOCKED);
    setTicked(ids => xor(ids, [person.id]));
  };
  const add = () =>
    $navigate('AddMultipleSelectItem', {
      title,
      customerId,
      isLeague,
      leaving: personToReplace(people, ticked),
    });
  const edit = (item: SiteAuthorizer) => {
    if (isLocked(item, data)) return $toast('不可修改原个人签订单的现场授权人');
    const onSaved = (saved?: SiteAuthorizer) => {
      if (!named.some(({ id }) => id === item.id)) return;
      const changed = saved
        ? named.map(person => (person.id === item.id ? { ...person, ...toOrderAuthorizer(saved) } : person))
        : named.filter(({ id }) => id !== item.id);
      setNamed(changed);
      // The person has been changed for good, even if the user now goes back without confirming the choice. All other
      // fields stay: the order's form would take a difference for a colleague's change.
      onChange?.(changed);
    };
    $navigate('AddMultipleSelectItem', { title, customerId, isLeague, item, onSaved });
  };
  const confirm = () => {
    const chosen = people.filter(({ id }) => ticked.includes(id));
    const problem = choiceProblem(people, chosen, title);
    if (problem) return $toast(problem);
    if (!areSamePeople(chosen, named)) onChange?.(chosen.map(toOrderAuthorizer));
    $goBack();
  };

  return (
    <View style={styles.screen}>
      <VyTitleBar title={`选择${title}`} rightComponent={<BarLink title="添加授权人" onPress={add} />} />
      {request.data ? (
        <>
          {people.length > 0 && <TipBar iconName="icon_info" text={TIP} />}
          <ScrollView
            contentContainerStyle={styles.list}
            refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refreshList} />}
          >
            {people.length === 0 && (
              <EmptyView iconName="new_empty" tip="暂无授权人">
                <VyText style={styles.hint}>没有相关的数据，快去添加吧</VyText>
              </EmptyView>
            )}
            {people.map(person => (
              <AuthorizerCard
                key={person.id}
                person={person}
                isTicked={ticked.includes(person.id)}
                disabled={!person.authorizerIdNumber && needsIdNumber(data ?? undefined)}
                onPress={() => press(person)}
                onEdit={() => edit(person)}
              />
            ))}
          </ScrollView>
          <BottomActionBar title="确认以上选择的授权人" onPress={confirm} />
        </>
      ) : (
        <LoadState request={request} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  list: { flexGrow: 1, gap: px2dp(8), padding: px2dp(8) },
  hint: { marginTop: px2dp(4), color: color.text_tertiary },
});
