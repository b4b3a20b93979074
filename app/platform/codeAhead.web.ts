type Load = () => Promise<unknown>;

const pieces: Load[] = [];
let isUnderWay = false;

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

async function fetchAll(isQuiet: () => boolean): Promise<void> {
  for (const load of pieces) {
    do await pause(30);
    while (!isQuiet());
    await load().catch(() => {
      pieces.push(load);
      return pause(10_000);
    });
  }
}

/** What comes by `import()` is there before it is needed: piece by piece, while nothing else uses the connection. */
export const codeAhead = {
  add(load: Load): void {
    pieces.push(load);
  },
  fetch(isQuiet: () => boolean): void {
    if (!isUnderWay) void fetchAll(isQuiet);
    isUnderWay = true;
  },
};
