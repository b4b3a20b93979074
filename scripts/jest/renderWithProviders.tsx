import { configure, render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LoadingToastProvider } from '@/VyComponent/base/LoadingToastProvider';

// Long enough for a busy machine.
configure({ asyncUtilTimeout: 20_000 });

const PHONE = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const Root = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <LoadingToastProvider>{children}</LoadingToastProvider>
  </SafeAreaProvider>
);

/** Renders an element as the app's root does: on a phone, with toasts and dialogs above it. */
export const renderWithProviders = (element: ReactElement) => render(element, { wrapper: Root });
