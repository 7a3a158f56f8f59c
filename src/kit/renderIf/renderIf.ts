/*
 * Chooses between two functions and calls just the chosen one, so the other may rely on data that
 * isn't there.
 */
import type { ReactNode } from "react";

export function renderIf(
  condition: unknown,
  render: () => ReactNode,
  renderElse?: () => ReactNode,
): ReactNode {
  // A condition of 0 or "" counts as false and isn't drawn itself, as it would be with `&&`.
  // Without `renderElse` the result is null.
  return condition ? render() : (renderElse?.() ?? null);
}
