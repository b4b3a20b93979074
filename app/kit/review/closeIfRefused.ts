import { isRefusal } from '@/api/ApiError';

/**
 * For a page that shows the row it was handed, and can't load it again: when the server refuses a decision, somebody else
 * was faster. The page closes, and the list brings the row as it is.
 */
export async function closeIfRefused<Reply>(decision: Promise<Reply>, pages = 1): Promise<Reply> {
  try {
    return await decision;
  } catch (error) {
    if (isRefusal(error)) $pop(pages);
    throw error;
  }
}
