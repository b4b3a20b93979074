import type { savePicture as Save } from './photoLibrary';

/** Browsers have no photo library, so the picture is downloaded. */
export const savePicture: typeof Save = async address => {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${reply.status} ${reply.statusText}`);
  const picture = await reply.blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = `${Date.now()}.${picture.type.split('/')[1]?.split('+')[0] ?? 'jpg'}`;
  link.click();
  // The browser still reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};
