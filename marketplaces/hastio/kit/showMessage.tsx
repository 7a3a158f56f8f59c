import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { htNavigation } from "../navigation/htNavigation";
import { HTFeedbackOverlay, type HTFeedbackOverlayProps } from "./HTFeedbackOverlay";
import type { OverlayOptions } from "./HTOverlayScreen";

type Message = Omit<HTFeedbackOverlayProps, "closeOverlay"> & Pick<OverlayOptions, "onDismiss" | "onGone">;

/**
 * Tells the customer something, or asks, over the screen that owns the navigator. Says nothing without one, and
 * nothing once the customer has gone on to another marketplace. `onGone` runs when there is nothing to read any more.
 */
export function showMessage(
  navigator: ScreenNavigator | null | undefined,
  { onDismiss, onGone, ...content }: Message,
): void {
  if (!Marketplace.isHastio() || !navigator) {
    onGone?.();
    return;
  }
  // An overlay gives way to what it has to say; any other screen stays.
  navigator.dismissOverlay().catch(() => undefined);
  htNavigation(navigator).showOverlay(<HTFeedbackOverlay {...content} />, { onDismiss, onGone });
}
