import type { ScreenNavigator } from "./ScreenNavigator";

/**
 * Opens what customers have come to a screen for once its answer is there: at once, or when they come back from what a
 * link has opened meanwhile. What the screen only wants to tell them waits by `onceInFront`. Answers how to call it off.
 */
export function onceSeen(navigator: ScreenNavigator, open: () => void): () => void {
  let isDue = true;
  const visit = navigator.onAppear(() => {
    if (isDue) open();
    isDue = false;
  });
  return () => visit.remove();
}
