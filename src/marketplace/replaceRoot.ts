import { type Layout, platform } from "../../platform";

/** Takes over the whole app. Overlays don't go with their root by themselves, and would lie on the new one. */
export function replaceRoot(root: Layout): void {
  platform.navigation.dismissAllOverlays().catch(() => undefined);
  void platform.navigation.setRoot({ root });
}
