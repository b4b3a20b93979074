type Load = () => Promise<unknown>;

/** Browsers send up to six requests to a server at once. Two remain free for what the user does meanwhile. */
const AT_ONCE = 4;

const pieces: Load[] = [];
let begun = 0;
let isUnderWay = false;

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

async function fetchOn(isQuiet: () => boolean): Promise<void> {
  for (let load = pieces[begun]; load; load = pieces[begun]) {
    begun++;
    do await pause(30);
    while (!isQuiet());
    const piece = load;
    await piece().catch(() => {
      pieces.push(piece);
      return pause(10_000);
    });
  }
}

/** Prefetches code for later `import()` calls: a few pieces at a time, while nothing else uses the connection. */
export const codePrefetch = {
  add(load: Load): void {
    pieces.push(load);
  },
  /** Adds code that is fetched before everything else. */
  addFirst(load: Load): void {
    pieces.splice(begun, 0, load);
  },
  fetch(isQuiet: () => boolean): void {
    if (isUnderWay) return;
    isUnderWay = true;
    for (let line = 0; line < AT_ONCE; line++) void fetchOn(isQuiet);
  },
};
