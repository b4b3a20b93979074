import { render, screen } from '@testing-library/react-native';
import { PdfPages } from '@/platform/PdfPages';

test.each([
  ['https://a.b/c.pdf', 'https://a.b/c.pdf#toolbar=0&view=FitH'],
  ['blob:http://localhost/4f1c', 'blob:http://localhost/4f1c#toolbar=0&view=FitH'],
  ['javascript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
])('%s is framed as %s', (uri, src) => {
  render(<PdfPages uri={uri} />);
  expect(screen.root.props.src).toBe(src);
});
