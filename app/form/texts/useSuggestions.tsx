import { debounce } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { VyText } from '@/VyComponent/base/VyText';
import type { SuggestionPopup } from './Suggestions';

interface SuggestionOptions<Found> {
  /** The text of a suggestion. */
  text: (found: Found) => string;
  onPick: (found: Found) => void;
  /** The debounce time before suggestions are loaded, in milliseconds. */
  pause?: number;
  /** The maximum number of suggestions. */
  count?: number;
}

/** Loads the suggestions; false if the text is still too short for that. */
type Find<Found> = false | (() => Promise<Found[] | undefined>);

/**
 * Looks up suggestions while the user types into a search input, and shows them under it:
 *
 *   const suggest = useSuggestions({ text: ({ name }) => name, onPick });
 *   … onChangeListener={{ name: (text, popup) => suggest(text.length > 1 && (() => find(text)), popup) }}
 */
export function useSuggestions<Found>(options: SuggestionOptions<Found>) {
  const current = useRef(options);
  current.current = options;

  const [suggest] = useState(() => {
    const startRequest = latest();
    return debounce(async (find: Find<Found>, { showPopup, hidePopup }: Partial<SuggestionPopup>) => {
      const isNewest = startRequest();
      const found =
        find &&
        (await find().catch(error => {
          if (isNewest()) $toast(messageOf(error));
          return undefined;
        }));
      if (!isNewest()) return;
      if (!found || found.length === 0) return hidePopup?.();
      showPopup?.({
        data: found,
        count: current.current.count,
        renderItem: ({ item }) => <VyText selectable={false}>{current.current.text(item)}</VyText>,
        onItemPress: ({ item }) => current.current.onPick(item),
      });
    }, options.pause ?? 1000);
  });
  useEffect(() => suggest.cancel, [suggest]);
  return suggest;
}
