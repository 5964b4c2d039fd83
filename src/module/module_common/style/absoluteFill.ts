/*
 * Passes on React Native's own filling style, without any scaling.
 */
import { StyleSheet } from 'react-native';

export const absoluteFill = StyleSheet.absoluteFill;
