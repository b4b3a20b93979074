import { color } from '@/VyComponent/base/theme';

/** Colours and sizes that the components of this library share. The sizes aren't scaled to the phone. */
export const Style = {
  colors: {
    PRIMARY: color.red,
    TEXT: '#333',
    TEXT_SECONDARY: '#666',
    TEXT_DISABLED: '#999',
    PLACEHOLDER: '#B3B3B3',
    LINE: '#E8E8E8',
    BACKGROUND: '#F2F3F7',
  },
  constants: {
    /** The padding above and below the text of an input. */
    FIELD_VERTICAL_SPACE: 14,
    SPACE: 12,
  },
  common: {
    row: { flexDirection: 'row', alignItems: 'center' },
  },
} as const;
