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

test('the end of the lease takes the time of leaving along, and not back', () => {
  const held = form();
  held.change('end', noon);
  expect(held.getData()).toEqual({ end: noon, leave: noon });
  held.change('end', late);
  expect(held.getData()).toEqual({ end: late, leave: late });
  held.change('end', early);
  expect(held.getData()).toEqual({ end: early, leave: late });
});

test('nothing leaves before its lease has ended', () => {
  const held = form();
  held.change('end', noon);
  held.change('leave', early);
  expect(held.getData()).toEqual({ end: noon, leave: noon });
});

test('a time of leaving that was taken out stays so', () => {
  const held = form();
  held.change('leave', noon);
  held.change('leave', null);
  held.change('end', late);
  expect(held.getData()).toMatchObject({ leave: null });
});
