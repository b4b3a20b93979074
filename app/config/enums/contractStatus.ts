import { mapValues } from 'es-toolkit';
import { enumTable } from './enumTable';

const STATUS = enumTable({
  waitSign: { value: 'WAIT_SIGN', label: '待签约' },
  waitPerform: { value: 'WAIT_PERFORM', label: '待履约' },
  performing: { value: 'PERFORMING', label: '履约中' },
  performed: { value: 'PERFORMED', label: '履约完成' },
});

/** @public */
export const contractStatus = mapValues(STATUS, ({ value }) => value);
export const contractStatusOptions = Object.values(STATUS);
