import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** The suggestions under a search input. Any other props are passed to the list's view. */
export interface SuggestionPopupConfig<Suggestion> extends ViewProps {
  data: readonly Suggestion[];
  renderItem: (row: { item: Suggestion }) => ReactNode;
  /** Called when a suggestion is pressed. The popup closes afterwards. */
  onItemPress: (row: { item: Suggestion }) => void;
  /** The maximum number of suggestions. */
  count?: number;
  ItemSeparatorComponent?: () => ReactNode;
}

/** What the change listener of a search input receives, to show suggestions. */
export interface SuggestionPopup {
  showPopup: <Suggestion>(config: SuggestionPopupConfig<Suggestion>) => void;
  hidePopup: () => void;
}

export const Suggestions = <Suggestion,>({
  data,
  renderItem,
  onItemPress,
  count = 5,
  ItemSeparatorComponent = Separator,
  onClose,
  ...view
}: SuggestionPopupConfig<Suggestion> & { onClose: () => void }) => (
  <View {...view}>
    <ScrollView style={styles.list} keyboardShouldPersistTaps="handled" nestedScrollEnabled>
      {data.slice(0, count).map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <ItemSeparatorComponent />}
          <VyTouch
            style={styles.row}
            onPress={() => {
              onItemPress({ item });
              onClose();
            }}
          >
            {renderItem({ item })}
          </VyTouch>
        </Fragment>
      ))}
    </ScrollView>
  </View>
);

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { maxHeight: 264 },
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  separator: { height: 1, marginHorizontal: 16, backgroundColor: '#f1f3f5' },
});
