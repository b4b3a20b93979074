import { type Tickable, heldTicks, type ItemId, ticksOf } from './listSelection';

interface Device {
  id: string;
  locked?: boolean;
}

const a = { id: 'a' };
const b = { id: 'b' };
const locked = { id: 'x', locked: true };

const choice = (...items: Device[]): Tickable<Device> => ({
  items,
  idOf: ({ id }) => id,
  isLocked: device => !!device.locked,
});

test.each<[string, Device[], ItemId[], { checked: boolean; disabled: boolean }, after: ItemId[]]>([
  ['nothing ticked', [a, b], [], { checked: false, disabled: false }, ['a', 'b']],
  ['some ticked', [a, b], ['b'], { checked: false, disabled: false }, ['b', 'a']],
  ['all ticked', [a, b], ['a', 'b'], { checked: true, disabled: false }, []],
  ['all ticked that can be', [a, locked], ['a'], { checked: true, disabled: false }, []],
  ['others stay as they are', [a], ['b', 'a'], { checked: true, disabled: false }, ['b']],
  ['only locked ones', [locked], [], { checked: false, disabled: true }, []],
  ['no devices', [], ['a'], { checked: false, disabled: true }, ['a']],
])('a box over a group, %s', (_case, group, ticked, shown, after) => {
  const change = jest.fn();
  const box = ticksOf(choice(a, b, locked), ticked, change).boxOver(group);
  expect(box).toMatchObject(shown);
  box.onPress();
  expect(change).toHaveBeenCalledWith(after);
});

test('what is sent stands in the order of the list, whatever was ticked first', () => {
  expect(ticksOf(choice(a, locked, b), ['b', 'x', 'a'], jest.fn()).chosen).toEqual([a, b]);
});

test('a device that has left the list or was locked loses its tick', () => {
  expect(heldTicks(choice(a, locked), ['b', 'x', 'a'])).toEqual(['a']);
});
