import { act, render, screen } from '@testing-library/react-native';
import { PdfPages } from '@/platform/PdfPages';

const HERE = `${window.location.origin}/c.pdf`;
const answer =
  (status: number, type: string, body = '') =>
  () =>
    Promise.resolve({
      status,
      headers: new Map([['content-type', type]]),
      text: () => Promise.resolve(body),
      arrayBuffer: () => Promise.resolve(new ArrayBuffer(8)),
    } as unknown as Response);
const lost = () => Promise.reject(new TypeError('Failed to fetch'));

test.each([
  ['a document', HERE, answer(200, 'application/pdf'), 'blob:application/pdf'],
  ['a web page instead of a document', HERE, answer(200, 'text/html'), 'blob:application/pdf'],
  ['a document of another site that forbids reading it', 'https://a.b/c.pdf', lost, 'outside'],
  ['a refusal of the server', HERE, answer(200, 'application/json', '{"success":false}'), undefined],
  ['a missing document', HERE, answer(404, 'text/plain'), undefined],
  ['a lost connection', HERE, lost, undefined],
  ['a javascript: address', 'javascript:alert(1)', lost, undefined],
  ['a web page in a data: address', 'data:text/html,<script>alert(1)</script>', lost, undefined],
])('shows a PDF, offers a link, or reports a failure: %s', async (_what, uri, reply, shown) => {
  URL.createObjectURL = file => `blob:${(file as Blob).type}`;
  globalThis.fetch = reply;
  const onFailed = jest.fn();
  render(<PdfPages uri={uri} onFailed={onFailed} />);
  await act(async () => {
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
  });
  const frame = screen.UNSAFE_queryByType('iframe' as never);
  const link = screen.UNSAFE_queryByType('a' as never);
  expect(frame?.props.src).toBe(shown?.startsWith('blob:') ? `${shown}#toolbar=0&view=FitH` : undefined);
  expect(link?.props.href).toBe(shown === 'outside' ? uri : undefined);
  expect(onFailed).toHaveBeenCalledTimes(shown ? 0 : 1);
});
