import { useRoute } from '@react-navigation/native';

/** The id of the record that the screen, or the tab of one, was opened for. */
export const useRecordId = () => (useRoute().params as { id?: string } | undefined)?.id ?? '';
