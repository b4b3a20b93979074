/*
 * Pins down how ticks turn into checkbox states, ordered selections and surviving ids. The table
 * drives `checkboxFor` through one press per case, while the last two tests check `chosen` and
 * `availableIds` on their own.
 */
import { type SelectableList, availableIds, type ItemId, listSelection } from './listSelection';

interface Device {
  id: string;
  locked?: boolean;
}

const a = { id: 'a' };
const b = { id: 'b' };
const locked = { id: 'x', locked: true };

const choice = (...items: Device[]): SelectableList<Device> => ({
  items,
  idOf: ({ id }) => id,
  isLocked: device => !!device.locked,
});

test.each<[string, Device[], ItemId[], { checked: boolean; disabled: boolean }, after: ItemId[]]>([
  ['no device ticked', [a, b], [], { checked: false, disabled: false }, ['a', 'b']],
  ['one of two devices ticked', [a, b], ['b'], { checked: false, disabled: false }, ['b', 'a']],
  ['all devices ticked', [a, b], ['a', 'b'], { checked: true, disabled: false }, []],
  ['all devices ticked except a locked one', [a, locked], ['a'], { checked: true, disabled: false }, []],
  ['a ticked device in another group', [a], ['b', 'a'], { checked: true, disabled: false }, ['b']],
  ['only locked devices', [locked], [], { checked: false, disabled: true }, []],
  ['no devices', [], ['a'], { checked: false, disabled: true }, ['a']],
])('the checkbox of a group with %s', (_case, group, ticked, shown, after) => {
  // `b` and the locked device are in the list in each case, even when the group leaves them out,
  // so ticks outside the group must survive a press.
  const change = jest.fn();
  const box = listSelection(choice(a, b, locked), ticked, change).checkboxFor(group);
  expect(box).toMatchObject(shown);
  box.onPress();
  // The order counts: with `b` ticked, the union of `['b']` and `['a', 'b']` is `['b', 'a']`,
  // because existing ticks come first.
  expect(change).toHaveBeenCalledWith(after);
});

test('selected devices are sent in the order of the list, whatever was ticked first', () => {
  expect(listSelection(choice(a, locked, b), ['b', 'x', 'a'], jest.fn()).chosen).toEqual([a, b]);
});

// `b` isn't in this list and `x` is locked, so only `a` remains.
test('a device that has left the list or was locked is no longer ticked', () => {
  expect(availableIds(choice(a, locked), ['b', 'x', 'a'])).toEqual(['a']);
});
