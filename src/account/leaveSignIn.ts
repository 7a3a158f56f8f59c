import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** The customer is in: back to what they were doing, once nothing lies over it any more. */
export async function leaveSignIn(navigator: ScreenNavigator, onSuccess?: () => void): Promise<void> {
  await navigator.dismissModal().catch(() => undefined);
  if (typeof onSuccess === "function") onSuccess();
}
