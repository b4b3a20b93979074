import { cascadeData, cascadeMultiData, chosenChildren, startAt, toggleChild } from './cascade';

const wang = { userId: 7, realName: '王强', label: '自己的标签' };
const south = { id: 'S', name: '华南', userList: [{ userId: 5, realName: '李敏' }, wang] };
const north = { id: 'N', name: '华北', userList: [] };
const REGIONS = [north, south];
const USERS = {
  itemKey: 'name',
  itemValue: 'id',
  itemChildrenKey: 'realName',
  itemChildrenValue: 'userId',
  childrenKey: 'userList',
};

test('the result has the chosen child, its parent, and the position of both', () => {
  expect(cascadeData(REGIONS, { parentIndex: 1, childrenIndex: 1 }, USERS)).toEqual({
    ...wang,
    filterSelectName: '王强',
    value: 7,
    children: wang,
    parent: south,
    parentIndex: 1,
    childrenIndex: 1,
  });
  const parentOnly = cascadeData(REGIONS, { parentIndex: 0, childrenIndex: 3 }, USERS);
  expect(parentOnly).toMatchObject({ label: '华北', value: 'N', children: undefined });
  expect(cascadeData(REGIONS, {}, USERS)).toBeUndefined();
});

test('the list opens at the last choice, or at the parent if there is only one', () => {
  expect(startAt(REGIONS, { parentIndex: 1, childrenIndex: 1 })).toEqual({
    parentIndex: 1,
    childrenIndex: 1,
  });
  expect(startAt([south])).toEqual({ parentIndex: 0 });
  expect(startAt(REGIONS)).toEqual({});
});

describe('several children of several parents', () => {
  const option = (value: unknown, label: string, children: object[] = []) => ({ value, label, children });
  const [c11, c12, c21] = [option(11, '回访'), option(12, '催款、对账'), option('21', '签约')];
  const [first, second] = [option(1, '维护', [c11, c12]), option('2', '拓展', [c21])];
  const purposes = [first, second];

  const chosen = toggleChild(toggleChild(toggleChild(new Map(), second, c21), first, c12), first, c11);

  test('values are in the order in which they were chosen, labels in the order of the list', () => {
    expect(cascadeMultiData(purposes, chosen)).toEqual({
      parentIdArr: [1, '2'],
      parentLabelArr: ['维护', '拓展'],
      childrenIdArr: [12, 11, '21'],
      children: { childrenIdArr: [12, 11, '21'], childrenLabelArr: ['回访', '催款、对账', '签约'] },
      label: '回访、催款、对账、签约',
      value: { parentIdArr: [1, '2'], childrenIdArr: [12, 11, '21'] },
    });
  });

  test('a former result can be opened again, whether its values are numbers or texts', () => {
    const reopened = chosenChildren(purposes, cascadeMultiData(purposes, chosen));
    expect(reopened).toEqual(
      new Map<unknown, unknown[]>([
        [1, [11, 12]],
        ['2', ['21']],
      ]),
    );
    expect(chosenChildren(purposes, { value: { parentIdArr: ['1'], childrenIdArr: ['11'] } }).size).toBe(0);
  });

  test('a parent without chosen children is not part of the result', () => {
    const without = toggleChild(toggleChild(new Map(), first, c11), first, c11);
    expect(cascadeMultiData(purposes, without)).toBeUndefined();
    const value = { parentIdArr: ['2'], childrenIdArr: ['21'] };
    expect(cascadeMultiData(purposes, toggleChild(without, second, c21))).toMatchObject({ value });
  });
});
