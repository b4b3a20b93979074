/**
 * Lets only the newest of several overlapping loads through, against race conditions:
 *
 *   const begin = latest();
 *   const isNewest = begin();
 *   const record = await load();
 *   if (isNewest()) show(record);
 */
export function latest(): () => () => boolean {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
}
