import { observer } from 'mobx-react-lite';
import { act, useEffect } from 'react';
// @ts-expect-error It comes without types.
import { createRoot } from 'react-dom/client';
import { useEffectEvent } from './useEffectEvent';

// Drawn as browsers do it: the tests' own toolkit has no such fault.
test('an effect of an observer knows what was drawn last', async () => {
  const hear = jest.fn();
  const Lesson = observer(({ id }: { id: number }) => {
    const tell = useEffectEvent(() => hear(id));
    // biome-ignore lint/correctness/useExhaustiveDependencies: another lesson is the occasion
    useEffect(() => void tell(), [id]);
    return null;
  });
  const page = createRoot(document.createElement('div'));
  for (const id of [1, 2]) await act(async () => page.render(<Lesson id={id} />));
  expect(hear.mock.calls).toEqual([[1], [2]]);
});
