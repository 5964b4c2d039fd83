import '@common/app/AppModules';
import { render, screen } from '@testing-library/react-native';
import { globalComponentManager } from './ComponentManager';

const PLACEHOLDERS = ['empty', 'ic_head_default'];

const seen = (node: any): string => {
  if (Array.isArray(node)) return node.map(seen).filter(Boolean).join(' ');
  if (node === null || typeof node !== 'object') return String(node ?? '').trim();
  const picture = /(\w+)(@3x)?\.png/.exec(JSON.stringify(node.props.source) ?? '')?.[1];
  if (!picture) return seen(node.children);
  return PLACEHOLDERS.includes(picture) ? '' : `[${picture}]`;
};

/**
 * For tests: draws a record as lists show it, by the key of its view, and gives its texts and the app's own pictures
 * in their order.
 */
export async function drawRow(key: string, data: object) {
  const Row = globalComponentManager.get(key);
  await render(<Row data={data} />);
  return seen(screen.toJSON());
}
