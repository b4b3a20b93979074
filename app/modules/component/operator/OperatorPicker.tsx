import { uniq, xorWith } from 'es-toolkit';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { OptionLine } from '@/form/choosers/OptionLine';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import { EmptyView } from '@/kit/display/EmptyView';
import { TipBar } from '@/kit/display/TipBar';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { useRequest } from '@/kit/screen/useRequest';

interface Person {
  operatorId?: string;
  operatorName?: string;
  operatorPhone?: string;
}

const labelOf = ({ operatorName, operatorPhone }: Person) =>
  [operatorName, operatorPhone].filter(Boolean).join(' ');

/** Not every list has ids; without them, people are compared by name and phone number. */
const isSame = (one: Person, other: Person) =>
  one.operatorId && other.operatorId ? one.operatorId === other.operatorId : labelOf(one) === labelOf(other);

interface OperatorPickerProps<Operator extends Person> {
  /** Loads the operators whose name or phone number contains the text. */
  load: (operatorInfo: string) => Promise<Operator[]>;
  /** Selected from the start. */
  chosen?: readonly Operator[];
  /** A hint about the people who are offered. */
  tip?: string;
  /** Shown if nobody is found. */
  empty?: string;
  button: string;
  /** Hides the button as long as nobody is listed. */
  needsPeople?: boolean;
  /** Called with everybody who is selected, including people whom the last search has left out. */
  onPick: (chosen: readonly Operator[]) => unknown;
}

/** Lets the user pick the operators of a machine. */
export function OperatorPicker<Operator extends Person>({
  load,
  chosen: first = [],
  tip,
  empty,
  button,
  needsPeople,
  onPick,
}: OperatorPickerProps<Operator>) {
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState(first);
  const loadPeople = async () => {
    const offered = await load(text);
    const latestVersionOf = (person: Operator) => offered.find(other => isSame(other, person)) ?? person;
    setChosen(current => uniq(current.map(latestVersionOf)));
    // Only the user may take people off a machine, so those who are missing from the server's list are shown, too.
    return text ? offered : uniq([...offered, ...first.map(latestVersionOf)]);
  };
  return (
    <ChoosingScreen title="选择机手" placeholder="搜索机手姓名、手机号" pause={500} onSearch={setText}>
      {tip && <TipBar text={tip} />}
      <People
        key={text}
        load={loadPeople}
        empty={empty}
        needsPeople={needsPeople}
        isChosen={person => chosen.some(other => isSame(other, person))}
        onPress={person => setChosen(xorWith(chosen, [person], isSame))}
      >
        <BottomActionBar title={button} onPress={() => onPick(chosen)} />
      </People>
    </ChoosingScreen>
  );
}

interface PeopleProps<Operator> extends Pick<OperatorPickerProps<never>, 'empty' | 'needsPeople'> {
  load: () => Promise<Operator[]>;
  isChosen: (person: Operator) => boolean;
  onPress: (person: Operator) => void;
  /** Shown under the list. */
  children: ReactNode;
}

function People<Operator extends Person>({
  load,
  empty,
  needsPeople,
  isChosen,
  onPress,
  children,
}: PeopleProps<Operator>) {
  const request = useRequest(load);
  const { data: people } = request;
  return (
    <>
      {people ? (
        <ScrollView>
          {people.length === 0 && <EmptyView tip={empty} />}
          {people.map(person => (
            <OptionLine
              key={`${person.operatorId} ${labelOf(person)}`}
              label={labelOf(person)}
              active={isChosen(person)}
              icon={isChosen(person) && <VyImageView name="icon_other_check" style={CHECK} />}
              onPress={() => onPress(person)}
            />
          ))}
        </ScrollView>
      ) : (
        <LoadState request={request} />
      )}
      {(!needsPeople || !!people?.length) && children}
    </>
  );
}

const CHECK = { width: px2dp(16), height: px2dp(16) };
