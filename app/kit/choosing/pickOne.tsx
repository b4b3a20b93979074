import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyQuery } from '@/api/Calls';
import { OptionLine } from '@/form/choosers/OptionLine';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VySlideModal } from '@/VyComponent/base/VySlideModal';
import { VyText } from '@/VyComponent/base/VyText';
import { windows } from '@/VyComponent/base/windows';
import { RecordList } from '../screen/RecordList';

/** The component under the rows. Calling `answer` closes the sheet. */
export type PickedFooter<Row, Answer> = (props: {
  chosen?: Row;
  answer: (given: Answer) => void;
}) => ReactNode;

interface Choice<Row extends object, Answer> {
  title: string;
  /** Shown between the title and the rows. */
  note?: ReactNode;
  load: (query: AnyQuery) => Promise<Row[]>;
  query?: object;
  /** The field that identifies a row. */
  idKey?: string;
  /** Shown if there is nothing to choose. */
  emptyLabel?: string;
  nameOf: (row: Row) => string;
  /** Further lines under the name. */
  detailOf?: (row: Row) => string;
  /** Why a row can't be chosen. */
  disabledReason?: (row: Row) => string | false;
  /** Returns the row that is chosen from the start. */
  initialChoice?: (rows: Row[]) => Row | undefined;
  /** Called whenever the user chooses a row, even if they then close the sheet without an answer. */
  onChoose?: (row: Row) => void;
  Footer: PickedFooter<Row, Answer>;
}

/** Lets the user pick one of an endpoint's records, such as a colleague. Resolves to undefined if they cancel. */
export const pickOne = <Row extends object, Answer = Row>(choice: Choice<Row, Answer>) =>
  windows.present<Answer | undefined>(answer => <ChoiceSheet {...choice} onClose={answer} />);

function ChoiceSheet<Row extends object, Answer>({
  title,
  note,
  load,
  query,
  idKey = 'id',
  emptyLabel,
  nameOf,
  detailOf,
  disabledReason,
  initialChoice,
  onChoose,
  Footer,
  onClose,
}: Choice<Row, Answer> & { onClose: (given?: Answer) => void }) {
  const modal = useRef<OverlayHandle>(null);
  const [chosen, setChosen] = useState<Row>();
  const given = useRef<Answer>(undefined);
  const idOf = (row?: Row) => (row as Record<string, unknown> | undefined)?.[idKey];

  // These endpoints aren't paginated.
  const loadRows = async () => {
    const rows = await load(query);
    setChosen(current => current ?? initialChoice?.(rows));
    return rows;
  };
  return (
    <VySlideModal
      ref={modal}
      visible
      // High enough for the message that may replace the rows, on low screens as well.
      viewHeight={px2dp(note ? 490 : 382)}
      style={styles.sheet}
      title={title}
      cancelTextStyle={styles.cancel}
      confirmText=""
      onClose={() => onClose(given.current)}
    >
      {note}
      <View style={styles.list}>
        <RecordList
          load={loadRows}
          idKey={idKey}
          emptyLabel={emptyLabel}
          disableRefresh
          ItemSeparatorComponent={null}
          card={row => {
            const problem = disabledReason?.(row);
            const isChosen = idOf(row) === idOf(chosen);
            return (
              <OptionLine
                label={nameOf(row)}
                detail={detailOf?.(row)}
                active={isChosen}
                disabled={!!problem}
                icon={
                  problem ? (
                    <VyText style={styles.problem}>{problem}</VyText>
                  ) : (
                    isChosen && <VyImageView name="icon_other_check" style={styles.check} />
                  )
                }
                onPress={() => {
                  setChosen(row);
                  onChoose?.(row);
                }}
              />
            );
          }}
        />
      </View>
      <Footer
        chosen={chosen}
        answer={answer => {
          given.current = answer;
          void modal.current?.close();
        }}
      />
      <VyHomeIndicatorPlaceholder />
    </VySlideModal>
  );
}

/** A footer with nothing but a confirm button. */
export const ConfirmChoice = <Row,>({ chosen, answer }: Parameters<PickedFooter<Row, Row>>[0]) => (
  <VyButton title="确定" disabled={!chosen} onPress={() => chosen && answer(chosen)} style={styles.confirm} />
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(12), borderTopRightRadius: px2dp(12) },
  cancel: { color: color.text_tertiary },
  list: { flex: 1, marginVertical: px2dp(12) },
  check: { width: px2dp(12), height: px2dp(12) },
  problem: { color: color.red, fontSize: FontSize.fs_12 },
  confirm: { width: px2dp(250), marginBottom: px2dp(8), alignSelf: 'center' },
});
