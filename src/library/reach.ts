import { definitionOf } from './index';

/** Everything that symbols are made of, down to the pictures, and they themselves: `reach('Step2')` for level 2. */
export function reach(...names: string[]): Set<string> {
  const met = new Set(names);
  // A set also goes through what is added on the way.
  for (const name of met) {
    for (const { of } of Object.values(definitionOf(name)?.children ?? {})) if (of) met.add(of);
  }
  return met;
}
