/**
 * Lets only the newest of several overlapping loads through, against race conditions:
 *
 *   const startRequest = latest();
 *   const isNewest = startRequest();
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
