import { StyleSheet } from 'react-native';

/** With a width: a browser's button is otherwise as narrow as what it holds. On phones it would leave out a padding. */
export const absoluteFill = { ...StyleSheet.absoluteFill, width: '100%' } as const;
