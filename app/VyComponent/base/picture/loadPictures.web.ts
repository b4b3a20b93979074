import type { pictures } from '../../common/images/later';

export const arrived: Partial<typeof pictures> = {};

export async function loadPictures(): Promise<void> {
  Object.assign(arrived, (await import('../../common/images/later')).pictures);
}
