import type { LabelFault } from '../records/LabelCheck';
import { enterProblem, exitProblem } from './labelProblem';

test.each(['', 'NEW_FAULT', undefined])('shows the unknown fault %j as 二维码异常', code => {
  const fault = code as LabelFault | undefined;
  const text = '二维码异常';
  expect(enterProblem({ device: {} }, { verifyResult: fault })).toMatchObject({ text, button: '拒绝进场' });
  expect(exitProblem({ device: {} }, { scanVerifyResult: fault })).toMatchObject({ text });
});
