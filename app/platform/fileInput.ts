import type { DeviceFile } from './DeviceFile';

interface FileInputOptions {
  /** Media types, joined with commas. */
  accept: string;
  multiple?: boolean;
  /** Opens the camera on phones; other devices offer their files. */
  capture?: string;
}

/** Opens the browser's file picker. Resolves with an empty list if the user cancels. */
export const chooseFiles = (options: FileInputOptions): Promise<DeviceFile[]> =>
  new Promise(resolve => {
    const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true, ...options });
    input.onchange = input.oncancel = () => {
      input.remove();
      const files = Array.from(input.files ?? []);
      resolve(
        files.map(file => ({
          uri: URL.createObjectURL(file),
          name: file.name,
          type: file.type,
          content: file,
        })),
      );
    };
    document.body.append(input);
    input.click();
  });
