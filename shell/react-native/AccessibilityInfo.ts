import { AccessibilityInfo as WebAccessibilityInfo } from "react-native-web";
import { element } from "./phone";

/** Browsers keep to themselves whether a screen reader is at work, but it hears of live regions. */
export const AccessibilityInfo = {
  ...WebAccessibilityInfo,
  isScreenReaderEnabled: async () => false,
  announceForAccessibility(announcement: string): void {
    const region = element("div", { class: "phone-announcement", role: "status" });
    document.body.append(region);
    setTimeout(() => region.append(announcement), 100);
    setTimeout(() => region.remove(), 5000);
  },
};
