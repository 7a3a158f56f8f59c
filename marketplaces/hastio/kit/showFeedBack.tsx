import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { htNavigation } from "../navigation/htNavigation";
import { HTFeedbackOverlay } from "./HTFeedbackOverlay";

/**
 * Tells the customer something, or asks, over the screen that owns the navigator. Says nothing without one, and
 * nothing once the customer has gone on to another marketplace. `onGone` runs when there is nothing to read any more.
 */
export function showFeedBack(
  navigator: ScreenNavigator | null | undefined,
  msg?: string,
  title?: string,
  action?: () => void,
  buttonText?: string,
  onDismiss?: () => void,
  cancelBtnTitle?: string,
  cancelAction?: () => void,
  onGone?: () => void,
): void {
  if (!Marketplace.isHastio() || !navigator) {
    onGone?.();
    return;
  }
  // An overlay gives way to what it has to say; any other screen stays.
  navigator.dismissOverlay().catch(() => undefined);
  const content = { msg, title, action, buttonText, cancelBtnTitle, cancelAction };
  htNavigation(navigator).showOverlay(<HTFeedbackOverlay {...content} />, { onDismiss, onGone });
}
