import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { fetchPage } from '@/kit/screen/fetchPage';
import { onRecordChanges } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { type MessageRecord, messageStore } from '@/stores/messageStore';
import { userStore } from '@/stores/userStore';
import { color } from '@/VyComponent/base/theme';
import { VyFlatList, type VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { MessageRow } from './MessageRow';
import { ReadAllButton } from './ReadAllButton';

declare module '@/services/screens' {
  interface Screens {
    MessageCenter: undefined;
  }
}

const fetchMessages = fetchPage(api.message.list, { channel: 'CRM_APP' });

/** The user's messages. Each one opens the screen that it is about. */
export function MessageCenter() {
  const list = useRef<VyFlatListHandle<MessageRecord>>(null);

  useFocusEffect(
    useCallback(() => {
      if (userStore.isConfirmToken) void messageStore.getMessageUnreadCount();
    }, []),
  );

  useEffect(() => onRecordChanges({ refetchList: () => list.current?.refetchRows() }), []);

  const readAll = async () => {
    if (!(await ask({ title: '温馨提示', text: '是否已读全部消息', confirm: '确认' }))) return;
    await runTask(async () => {
      const isDone = await messageStore.readAllMessageRequest();
      void messageStore.getMessageUnreadCount();
      $toast(isDone ? '操作成功！' : '服务器繁忙，请稍后再试！');
      if (isDone) list.current?.refresh();
    });
  };

  const open = (message: MessageRecord) => {
    messageStore.readMessage(message);
    const index = list.current?.getData().findIndex(({ id }) => id === message.id) ?? -1;
    list.current?.setItem(index, { status: 'READ' });
  };

  return (
    <View style={styles.screen}>
      <VyTitleBar
        title="消息中心"
        isGradients
        barStyle="light-content"
        rightComponent={<ReadAllButton onPress={readAll} />}
      />
      <VyFlatList
        fRef={list}
        onFetch={fetchMessages}
        renderItem={({ item }) => <MessageRow message={item} onPress={() => open(item)} />}
        ItemSeparatorComponent={null}
        emptyLabel="暂无消息"
        emptyIcon="NoMsgData"
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_primary } });
