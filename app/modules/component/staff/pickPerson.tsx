import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RequestFunction } from '@/api/fetchFactory';
import { OptionLine } from '@/form/choosers/OptionLine';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { windows } from '@/VyComponent/base/windows';
import { RecordList } from '../screen/RecordList';

/** What stands under the people. An answer closes the sheet. */
export type PickedFooter<Person, Answer> = (props: {
  chosen?: Person;
  answer: (given: Answer) => void;
}) => ReactNode;

interface People<Person extends object, Answer> {
  title: string;
  /** Between the title and the people. */
  note?: ReactNode;
  load: RequestFunction;
  query?: object;
  /** The field that tells one from all others. */
  idKey?: string;
  /** Shown where there is nobody. */
  emptyLabel?: string;
  nameOf: (person: Person) => string;
  /** Why somebody can't be chosen. */
  obstacle?: (person: Person) => string | false;
  /** Begins with the first who can be chosen. */
  choosesFirst?: boolean;
  Footer: PickedFooter<Person, Answer>;
}

/** Lets the user pick one of the people whom an endpoint lists; nothing when they change their mind. */
export const pickPerson = <Person extends object, Answer = Person>(people: People<Person, Answer>) =>
  windows.present<Answer | undefined>(answer => <PeopleSheet {...people} onClose={answer} />);

function PeopleSheet<Person extends object, Answer>({
  title,
  note,
  load,
  query,
  idKey = 'id',
  emptyLabel,
  nameOf,
  obstacle,
  choosesFirst,
  Footer,
  onClose,
}: People<Person, Answer> & { onClose: (given?: Answer) => void }) {
  const modal = useRef<OverlayHandle>(null);
  const [chosen, setChosen] = useState<Person>();
  const given = useRef<Answer>(undefined);
  const idOf = (person?: Person) => (person as Record<string, unknown> | undefined)?.[idKey];

  const bring = (async (page: object) => {
    const people = await load<Person[]>(page);
    if (choosesFirst) setChosen(held => held ?? people.find(person => !obstacle?.(person)));
    return people;
  }) as RequestFunction;
  return (
    <VySimpleModal
      ref={modal}
      visible
      offsetY={px2dp(430)}
      style={styles.sheet}
      label={title}
      onClose={() => onClose(given.current)}
    >
      <VyText style={styles.title} accessibilityRole="header">
        {title}
      </VyText>
      {note}
      <View style={styles.list}>
        <RecordList<Person>
          load={bring}
          query={query}
          idKey={idKey}
          emptyLabel={emptyLabel}
          disableRefresh
          ItemSeparatorComponent={null}
          card={person => {
            const problem = obstacle?.(person);
            const isChosen = idOf(person) === idOf(chosen);
            return (
              <OptionLine
                label={nameOf(person)}
                active={isChosen}
                disabled={!!problem}
                icon={
                  problem ? (
                    <VyText style={styles.problem}>{problem}</VyText>
                  ) : (
                    isChosen && <VyImageView name="icon_other_check" style={styles.check} />
                  )
                }
                onPress={() => setChosen(person)}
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
    </VySimpleModal>
  );
}

/** The one button where nothing but the choice matters. */
export const ConfirmPerson = <Person,>({ chosen, answer }: Parameters<PickedFooter<Person, Person>>[0]) => (
  <VyButton title="确定" disabled={!chosen} onPress={() => chosen && answer(chosen)} style={styles.confirm} />
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(12), borderTopRightRadius: px2dp(12), paddingTop: px2dp(16) },
  title: { fontSize: FontSize.fs_16, fontWeight: 'bold', textAlign: 'center' },
  list: { flex: 1, marginVertical: px2dp(12) },
  check: { width: px2dp(12), height: px2dp(12) },
  problem: { color: color.red, fontSize: FontSize.fs_12 },
  confirm: { width: px2dp(250), marginBottom: px2dp(8), alignSelf: 'center' },
});
