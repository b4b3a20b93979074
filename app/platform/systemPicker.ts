let isOpening = false;

/** Opens a window of the system in which the user takes or chooses something. Android leaves the app for it. */
export async function whilePicking<Choice>(choose: () => Promise<Choice>): Promise<Choice> {
  isOpening = true;
  try {
    return await choose();
  } finally {
    isOpening = false;
  }
}

/** Whether the app was just left for such a window. Each counts once, as not all of them tell when they are gone. */
export function wasLeftForPicker(): boolean {
  const answer = isOpening;
  isOpening = false;
  return answer;
}
