import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { InstantLock } from "../catalog/InstantHit";

interface Locked {
  sku?: string;
  lock?: InstantLock;
  /** For events: "catalog" or "PDP", and the row of a carousel. */
  lc: string;
  wc?: string;
  /** The customer follows the way to it. */
  onFollow?: () => void;
}

/** Explains why only some may buy a product, and how to become one of them. */
export function showLockTooltip(navigator: ScreenNavigator | undefined, locked: Locked): void {
  const { sku, lock, lc, wc, onFollow } = locked;
  const modal = lock?.modal;
  const event = { sku, c: modal?.trackingCode, lc, ...(wc && { wc }) };
  AnalyticsZAT.track("lock_sku_click", event);
  if (!navigator) return;
  const answer = (ac: string) => AnalyticsZAT.track("lock_sku_modal", { ...event, ac });
  void oneAtATime(navigator).showOverlay({
    screen: "zarn.InstantTooltipScreen",
    passProps: {
      modal: { ...modal, ctaUrl: modal?.cta },
      onPress: () => {
        answer("cta");
        onFollow?.();
      },
      onSkip: () => answer("skip"),
    },
  });
}
