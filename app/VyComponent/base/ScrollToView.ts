import { createContext } from 'react';
import type { View } from 'react-native';
import { scrollIntoView } from '@/platform/scrollIntoView';

/** Scrolls until a view is visible: as little as possible, or until the view is at the top. */
export const ScrollToView = createContext((view: View, place?: { atTop?: boolean }) =>
  scrollIntoView(view, { scroll: null, content: null, ...place }),
);

/** Selects the tab that contains the caller, if there are tabs. */
export const SelectTab = createContext(() => {});
