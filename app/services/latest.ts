/**
 * Lets only the newest of several overlapping loads through:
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
