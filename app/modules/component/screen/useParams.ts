import { useRoute } from '@react-navigation/native';
import type { ScreenName, Screens } from '@/services/screens';

/** What the screen was opened with. What came from outside the app may lack any of it. */
export const useParams = <Name extends ScreenName>() =>
  (useRoute().params ?? {}) as Partial<NonNullable<Screens[Name]>>;
