import { isRefusal } from '@/api/ApiError';

/**
 * For a page that shows a row of a list, and can't reload it. If the server refuses the decision, somebody else was
 * faster: the page closes, and the list shows the row as it is now.
 */
export async function closeIfRefused<Reply>(decision: Promise<Reply>, pages = 1): Promise<Reply> {
  try {
    return await decision;
  } catch (error) {
    if (isRefusal(error)) $pop(pages);
    throw error;
  }
}
