import { isPdf } from './FileAttachment';

test.each([
  [{ extension: 'PDF', fileName: '合同' }, true],
  [{ extension: '.pdf' }, true],
  [{ extension: 'png', fileName: 'pdf说明.pdf' }, false],
  [{ fileName: '合同.Pdf' }, true],
  [{ extension: '', fileName: 'pdf说明.png' }, false],
  [{ url: 'https://a.b/c' }, false],
])('%j is a PDF: %s', (file, expected) => expect(isPdf(file)).toBe(expected));
