import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** Closes a screen however it was opened. The host answers nothing, or fails, where a way does not apply. */
export async function goBack(navigator: ScreenNavigator): Promise<void> {
  for (const leave of [navigator.pop, navigator.dismissModal, navigator.dismissOverlay]) {
    if (await leave().catch(() => undefined)) return;
  }
}
