import { DetailsStore } from './DetailsStore';

interface Machine {
  id: string;
}

class MachineStore extends DetailsStore<Machine> {
  shown = () => this.details;
  open = (id: string) => this.get(id);
}

it('shows the record that was opened last, whichever response comes last', async () => {
  const replies: Record<string, () => void> = {};
  const store = new MachineStore(
    ({ id }) => new Promise<Machine>(resolve => (replies[id] = () => resolve({ id }))),
  );
  const first = store.open('1');
  const second = store.open('2');
  // Screens that open before the response already get the new id.
  expect(store.shown()).toEqual({ id: '2' });
  replies[2]?.();
  replies[1]?.();
  expect(await Promise.all([first, second])).toEqual([{ id: '1' }, { id: '2' }]);
  expect(store.shown()).toEqual({ id: '2' });

  const late = store.open('3');
  store.clear();
  replies[3]?.();
  await late;
  expect(store.shown()).toEqual({});
});
