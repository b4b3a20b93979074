import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DateTimePickerHandle, DateTimePickerModal } from '@/form/dates/DateTimePickerModal';
import type { DateMode } from '@/form/dates/momentText';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    DateTimePickerDemo: undefined;
  }
}

const FORMATS: Record<DateMode, string> = {
  date: 'YYYY/MM/DD',
  datetime: 'YYYY/MM/DD HH:mm:ss',
  time: 'HH:mm',
};

const TODAY = dayjs().format(FORMATS.date);
const PRESET = '2021-12-01';

/** For developers: the date and time picker in each of its modes. */
export function DateTimePickerDemo() {
  const picker = useRef<DateTimePickerHandle>(null);
  const [value, setValue] = useState(TODAY);
  const [mode, setMode] = useState<DateMode>('date');

  const show = (next: DateMode, from = value) => {
    setMode(next);
    picker.current?.show({ mode: next, hourTypeData: from });
  };
  return (
    <View style={styles.screen}>
      <VyTitleBar title="Date Picker测试" />
      <View style={styles.content}>
        <VyText>{JSON.stringify(value)}</VyText>
        <VyButton title="Show Date Picker" onPress={() => show('date')} />
        <VyButton title="Show DateTime Picker" onPress={() => show('datetime')} />
        <VyButton title="Show Time Picker" onPress={() => show('time')} />
        <VyButton
          title={`回显${PRESET}`}
          onPress={() => {
            setValue(PRESET);
            show('date', PRESET);
          }}
        />
      </View>
      <DateTimePickerModal
        ref={picker}
        defaultDate={value}
        // Without limits, the mode "datetime" only offers dates up to a year before or after now.
        minDate="2000-01-01"
        maxDate="2099-12-31"
        onConfirm={text => setValue(dayjs(text).format(FORMATS[mode]))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  content: { padding: 16, gap: 12 },
});
