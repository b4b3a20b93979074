import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { px2dp } from '@/VyComponent/base/metrics';
import { doubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';
import { type AuthorizedOrder, isLocked, LOCKED, type SiteAuthorizer } from './SiteAuthorizer';

interface FormAuthorizerListProps
  extends WidgetProps<SiteAuthorizer[]>, Omit<FieldRowProps, 'right' | 'children'> {
  customerId?: string;
  /** The order (订单) that names these people. */
  data?: AuthorizedOrder | null;
  isLeague?: boolean;
  hidePhone?: boolean;
  needConfirmDelete?: boolean;
}

/** A field for the people who may act for a customer on site. They are chosen on another screen. */
export function FormAuthorizerList({
  value,
  customerId,
  data,
  isLeague,
  hidePhone = false,
  needConfirmDelete = false,
  onChange,
  ...row
}: FormAuthorizerListProps) {
  const { title = '' } = row;
  const people = value ?? [];
  const [leaving, setLeaving] = useState<SiteAuthorizer>();

  const remove = ({ id }: SiteAuthorizer) => {
    doubleTapGuard.block();
    setLeaving(undefined);
    onChange?.(people.filter(person => person.id !== id));
  };
  const pressDelete = (person: SiteAuthorizer) => {
    if (isLocked(person, data)) $toast(LOCKED);
    else if (needConfirmDelete) setLeaving(person);
    else remove(person);
  };
  const add = () =>
    $navigate('MultipleSelectList', { title, value: people, onChange, customerId, data, isLeague });

  return (
    <FieldRow
      {...row}
      tall
      right={
        <View style={styles.people}>
          {people.length === 0 && (
            <VyTouch onPress={add}>
              <VyText style={styles.empty}>请添加，可多选</VyText>
            </VyTouch>
          )}
          {people.map(person => (
            <View key={person.id}>
              <View style={styles.line}>
                <VyText style={styles.name}>{person.authorizerName}</VyText>
                <VyTouch
                  accessibilityLabel={`删除${person.authorizerName}`}
                  onPress={() => pressDelete(person)}
                >
                  <VyText style={[styles.delete, isLocked(person, data) && styles.locked]} selectable={false}>
                    删除
                  </VyText>
                </VyTouch>
              </View>
              <VyText style={styles.detail}>身份证：{person.authorizerIdNumber || '-'}</VyText>
              {!hidePhone && <VyText style={styles.detail}>手机号：{person.authorizerPhone || '-'}</VyText>}
            </View>
          ))}
          <VyTouch accessibilityLabel={`添加${title}`} style={styles.add} onPress={add}>
            <VyImageView name="option_icon_add_circle" style={styles.addIcon} />
          </VyTouch>
        </View>
      }
    >
      <ConfirmModal
        visible={!!leaving}
        title={`请确认是否删除${title}`}
        content={leaving?.authorizerName}
        onCancel={() => setLeaving(undefined)}
        onConfirm={() => leaving && remove(leaving)}
      />
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  people: { flex: 1, gap: px2dp(12) },
  empty: { color: color.text_quaternary },
  line: { flexDirection: 'row', gap: px2dp(18) },
  name: { fontWeight: '500', lineHeight: px2dp(22), color: color.black },
  delete: { lineHeight: px2dp(22), color: color.red },
  locked: { color: color.text_tertiary },
  detail: { fontSize: FontSize.fs_13, fontWeight: '400', lineHeight: px2dp(22), color: color.text_secondary },
  add: { position: 'absolute', top: 0, right: 0 },
  addIcon: { width: px2dp(18), height: px2dp(18), tintColor: 'red' },
});
