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
  const held = form();
  held.change('end', noon);
  expect(held.getData()).toEqual({ end: noon, leave: noon });
  held.change('end', late);
  expect(held.getData()).toEqual({ end: late, leave: late });
  held.change('end', early);
  expect(held.getData()).toEqual({ end: early, leave: late });
});

test('machines can’t leave before the end of their lease', () => {
  const held = form();
  held.change('end', noon);
  held.change('leave', early);
  expect(held.getData()).toEqual({ end: noon, leave: noon });
});

test('a time of leaving that the user has cleared stays empty', () => {
  const held = form();
  held.change('leave', noon);
  held.change('leave', null);
  held.change('end', late);
  expect(held.getData()).toMatchObject({ leave: null });
});
