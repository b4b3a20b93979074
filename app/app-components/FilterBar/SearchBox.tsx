import { debounce } from 'es-toolkit';
import { Image } from 'expo-image';
import { type Ref, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { BESIDE_TEXT } from '@/VyComponent/base/TouchTarget';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Icons } from '../icons/Icons';

export interface SearchBoxProps extends Omit<TextInputProps, 'onChange' | 'style'> {
  /** Called when the user has stopped typing, and at once when the box is emptied. */
  onChange: (change: { text: string }) => void;
  /** Milliseconds without typing before `onChange` is called. */
  pause?: number;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

export function SearchBox({ onChange, pause = 1000, placeholder = '搜索', style, ...input }: SearchBoxProps) {
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  const reported = useRef(onChange);
  reported.current = onChange;

  const [report] = useState(() =>
    debounce((next: string) => {
      setSearched(next);
      reported.current({ text: next });
    }, pause),
  );
  useEffect(() => report.cancel, [report]);

  const change = (next: string) => {
    setText(next);
    report(next);
    if (next === '') report.flush();
  };

  return (
    <View style={styles.box}>
      <VyTouch accessibilityLabel="搜索" hitArea={BESIDE_TEXT} onPress={() => report.flush()}>
        <Image source={Icons.search} style={styles.icon} />
      </VyTouch>
      <TextInput
        allowFontScaling={false}
        returnKeyType="search"
        placeholderTextColor={color.input_placeholder_color}
        onSubmitEditing={() => report.flush()}
        {...input}
        placeholder={placeholder}
        value={text}
        style={[styles.input, style]}
        onChangeText={change}
      />
      {searched !== '' && (
        <VyTouch accessibilityLabel="清空" hitArea={BESIDE_TEXT} onPress={() => change('')}>
          <Image source={Icons.close} style={styles.icon} />
        </VyTouch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#F2F3F7',
  },
  icon: { width: 14, height: 14 },
  input: { flex: 1, minWidth: 0, paddingVertical: 0, paddingHorizontal: 12, fontSize: 14, color: '#333' },
});
