import { useState } from 'react';

/** What the caller gives, until the user changes it; another value from the caller counts again. */
export function useGiven<Value>(value: Value) {
  const given = JSON.stringify(value);
  const [state, setState] = useState({ given, value });
  if (state.given !== given) setState({ given, value });
  return [state.value, (changed: Value) => setState({ given, value: changed })] as const;
}
