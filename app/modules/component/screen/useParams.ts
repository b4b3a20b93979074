import { useRoute } from '@react-navigation/native';

/** What the screen was opened with. */
export const useParams = <Params extends object>() => (useRoute().params ?? {}) as Partial<Params>;
