import type { FileAttachment } from '@/form/attachments/FileAttachment';

/** The value of a picture field, with a placeholder picture that shows the text. */
export function samplePicture(text: string): FileAttachment[] {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400">
    <rect width="640" height="400" rx="24" fill="#dfe8f5"/>
    <text x="320" y="212" font-size="40" text-anchor="middle" fill="#46597a">${text}</text></svg>`;
  const url = `data:image/svg+xml,${encodeURIComponent(picture)}`;
  return [{ fileName: `${text}.svg`, extension: 'svg', url }];
}
