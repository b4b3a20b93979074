import { createContext } from 'react';
import type { View } from 'react-native';
import { scrollIntoView } from '@/platform/scrollIntoView';

/** Scrolls the page until a view on it is in sight. */
export const ShowView = createContext((view: View) => scrollIntoView(view, { scroll: null, content: null }));

/** Brings the page around to the front, where it is one of several. */
export const ShowPage = createContext(() => {});
