let isOpening = false;

/** Opens one of the system's pickers, or its camera. On Android, this sends the app to the background. */
export async function whilePicking<Choice>(choose: () => Promise<Choice>): Promise<Choice> {
  isOpening = true;
  try {
    return await choose();
  } finally {
    isOpening = false;
  }
}

/** Whether a picker has just sent the app to the background. True once per picker, as some never report their end. */
export function wasLeftForPicker(): boolean {
  const answer = isOpening;
  isOpening = false;
  return answer;
}
