import { createContext } from 'react';
import type { View } from 'react-native';
import { scrollIntoView } from '@/platform/scrollIntoView';

/** Scrolls the page until a view on it is in sight, no further than it takes unless the view is to stand at the top. */
export const ScrollToView = createContext((view: View, place?: { atTop?: boolean }) =>
  scrollIntoView(view, { scroll: null, content: null, ...place }),
);

/** Brings the page around to the front, where it is one of several. */
export const SelectTab = createContext(() => {});
