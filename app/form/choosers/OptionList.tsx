import { FlatList, StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { type Option, type OptionFields, read, textOf } from './Option';
import { OptionLine } from './OptionLine';

interface OptionListProps extends OptionFields {
  data: readonly Option[];
  isChosen: (value: unknown) => boolean;
  onPress: (option: Option) => void;
}

export function OptionList({ data, itemKey, itemValue, isChosen, onPress }: OptionListProps) {
  return (
    <FlatList
      data={data}
      initialNumToRender={16}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => {
        const chosen = isChosen(read(item, itemValue));
        return (
          <OptionLine
            label={textOf(item, itemKey)}
            active={chosen}
            icon={chosen && <VyImageView name="icon_other_check" style={styles.icon} />}
            onPress={() => onPress(item)}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: px2dp(12), height: px2dp(12) },
});
