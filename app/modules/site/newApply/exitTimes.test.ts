import { FormStore } from '@/form/FormStore';
import { exitTimes } from './exitTimes';

const [early, noon, late] = ['08:00', '12:00', '18:00'].map(clock => `2099-06-05 ${clock}:00`);

function form() {
  const { end, leave } = exitTimes('end', 'leave');
  return new FormStore({
    end: { valueType: 'date', sets: end },
    leave: { valueType: 'date', sets: leave },
  });
}

test('a later end of the lease also postpones the time of leaving, an earlier one doesn’t change it', () => {
  const store = form();
  store.change('end', noon);
  expect(store.getData()).toEqual({ end: noon, leave: noon });
  store.change('end', late);
  expect(store.getData()).toEqual({ end: late, leave: late });
  store.change('end', early);
  expect(store.getData()).toEqual({ end: early, leave: late });
});

test('machines can’t leave before the end of their lease', () => {
  const store = form();
  store.change('end', noon);
  store.change('leave', early);
  expect(store.getData()).toEqual({ end: noon, leave: noon });
});

test('a time of leaving that the user has cleared stays empty', () => {
  const store = form();
  store.change('leave', noon);
  store.change('leave', null);
  store.change('end', late);
  expect(store.getData()).toMatchObject({ leave: null });
});
