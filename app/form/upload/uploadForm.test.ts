import { fileNameAndType as describeFile } from './uploadForm';

const DOCX = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';

test.each([
  [{ uri: 'file:///a/report.docx', name: 'report.docx', type: '' }, 'report.docx', DOCX],
  [{ uri: 'file:///a/1.PDF', name: '', type: '' }, '1.PDF', 'application/pdf'],
  [{ uri: 'file:///a/photo.png', name: 'photo.png', type: 'image' }, 'photo.png', 'image/png'],
  [{ uri: 'content://x/7', name: 'a.jpg', type: 'image/jpeg' }, 'a.jpg', 'image/jpeg'],
  // Android can't send a part without a media type.
  [{ uri: 'file:///a/plan.dwg', name: 'plan.dwg', type: '' }, 'plan.dwg', 'application/octet-stream'],
])('%j is sent as %s, %s', (file, name, type) => {
  expect(describeFile(file)).toEqual({ name, type });
});
