import { AccessibilityInfo as WebAccessibilityInfo } from "react-native-web";
import { usesKeys } from "./controlKeys";
import { element } from "./phone";

/** Browsers keep to themselves whether a screen reader is at work, but it hears of live regions. */
export const AccessibilityInfo = {
  ...WebAccessibilityInfo,
  isScreenReaderEnabled: async () => false,
  addEventListener(event: string, handler: (isOn: boolean) => void) {
    const isMotion = event === "reduceMotionChanged" && typeof matchMedia === "function";
    const media = isMotion ? matchMedia("(prefers-reduced-motion: reduce)") : undefined;
    const listener = ({ matches }: MediaQueryListEvent) => handler(matches);
    media?.addEventListener("change", listener);
    return { remove: () => media?.removeEventListener("change", listener) };
  },
  /** A phone moves its screen reader there, and opens no keyboard for it. */
  sendAccessibilityEvent(handle: HTMLElement, event: string): void {
    if (event === "focus" && usesKeys()) handle.focus();
  },
  announceForAccessibility(announcement: string): void {
    const region = element("div", { class: "phone-announcement", role: "status" });
    document.body.append(region);
    setTimeout(() => region.append(announcement), 100);
    setTimeout(() => region.remove(), 5000);
  },
};
