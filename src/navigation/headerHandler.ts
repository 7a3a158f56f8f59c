/*
 * Turns the id of a pressed top bar button into a call on the screen's navigator. The promises are
 * not awaited, and an id without a case does nothing.
 */
import { confirmLeaving } from "./confirmLeaving";
import { getSearchScreen } from "./getSearchScreen";
import { NavigationEvents } from "./NavigationEvents";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What a press on a button of the top bar does. Logo and switcher handle their own. */
export function headerHandler({ buttonId }: { buttonId: string }, navigator: ScreenNavigator): void {
  switch (buttonId) {
    case NavigationEvents.back:
      void navigator.pop();
      break;
    case NavigationEvents.backFade:
      void navigator.pop({ animationType: "fade" });
      break;
    // Nothing is popped here: `confirmLeaving` gets the navigator for that.
    case NavigationEvents.backWithConfirmation:
      confirmLeaving(navigator);
      break;
    case NavigationEvents.search:
      void navigator.push({ screen: getSearchScreen(), animationType: "fade" });
      break;
    // Both dismiss the modal alike, with no result for its opener.
    case NavigationEvents.close:
    case NavigationEvents.done:
      void navigator.dismissModal();
      break;
  }
}
