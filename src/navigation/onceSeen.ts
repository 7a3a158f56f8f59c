import type { ScreenNavigator } from "./ScreenNavigator";

/**
 * For what a screen opens by itself once its answer is there: at once, or when the customer comes back from what a link
 * has opened meanwhile. Answers how to call it off.
 */
export function onceSeen(navigator: ScreenNavigator, open: () => void): () => void {
  let isDue = true;
  const visit = navigator.onAppear(() => {
    if (isDue) open();
    isDue = false;
  });
  return () => visit.remove();
}
