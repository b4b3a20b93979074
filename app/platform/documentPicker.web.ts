import type { pickDocument as PickDocument } from './documentPicker';
import { chooseFiles } from './fileInput';

export const pickDocument: typeof PickDocument = async types => {
  const [file] = await chooseFiles({ accept: types.join(',') });
  return file;
};
