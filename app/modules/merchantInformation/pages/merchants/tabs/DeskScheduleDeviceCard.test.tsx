import { fireEvent, screen } from '@testing-library/react-native';
import { PickerProvider } from '@/form/choosers/PickerProvider';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { DeskScheduleDeviceCard } from './DeskScheduleDeviceCard';

const operator = (operatorId: string, operatorName: string) => ({ operatorId, operatorName });
const cases = [
  { operators: [], toast: '没有机手不允许填写' },
  { operators: [operator('1', '何德胜')], opened: '1' },
  { operators: [operator('1', '何德胜'), operator('2', '徐春燕')], pick: '徐春燕', opened: '2' },
  { operators: [operator('1', '何德胜'), operator('2', '')], pick: '-', opened: '2' },
];

test.each(cases)(
  'a timesheet opens for one operator, whom the user picks if there are several: %j',
  async ({ operators, toast, pick, opened }) => {
    jest.useFakeTimers();
    const navigate = jest.spyOn(globalThis, '$navigate').mockImplementation();
    const device = { workOrderDeviceStatus: 'COMPLETE_EXIT', workBaseInfoId: '7', operators };
    renderWithProviders(
      <PickerProvider>
        <DeskScheduleDeviceCard device={device} />
      </PickerProvider>,
    );
    fireEvent.press(screen.getByRole('button', { name: '填写台班单' }));
    await advanceTime(500);
    if (pick) fireEvent.press(screen.getAllByText(pick).at(-1)!);
    if (toast) expect(screen.getByText(toast)).toBeOnTheScreen();
    else {
      const timesheet: unknown = expect.objectContaining({ operatorId: opened, workBaseInfoId: '7' });
      expect(navigate).toHaveBeenCalledWith('DeskScheduleDetails', timesheet);
    }
  },
);
