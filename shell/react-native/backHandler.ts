import { sendToBackground } from "./AppState";
import { backToDialog, phone } from "./phone";

type Listener = () => boolean | null | undefined;

const listeners: Listener[] = [];

/** A press on the phone's back button. True when a dialog or the app has dealt with it. */
export function pressBack(): boolean {
  return backToDialog() || [...listeners].reverse().some((listener) => listener());
}

/** Leaves the sheet or dialog in front as the back button does. False when there is none. */
export function leaveSheet(): boolean {
  const sheets = [...phone().querySelectorAll('[aria-modal="true"]')];
  const isOpen = sheets.some((sheet) => !sheet.closest('[inert], [style*="display: none"]'));
  if (isOpen) pressBack();
  return isOpen;
}

let screens: { hasWayBack(): boolean; goBack(): boolean } | undefined;

/** Who uses the keyboard goes back on an iPhone too, and on Android never out of the app. */
export function leaveScreensByEscape(navigation: NonNullable<typeof screens>): void {
  screens = navigation;
}

document.addEventListener("keydown", ({ key, target, isComposing }) => {
  if (key !== "Escape" || isComposing) return;
  if (target !== document.body && !phone().contains(target as Node)) return;
  if (!leaveSheet() && screens?.hasWayBack() && !pressBack()) screens.goBack();
});

export const BackHandler = {
  addEventListener(_event: "hardwareBackPress", listener: Listener) {
    listeners.push(listener);
    return {
      remove() {
        const at = listeners.lastIndexOf(listener);
        if (at >= 0) listeners.splice(at, 1);
      },
    };
  },
  /** A phone closes the app's window and keeps the app in the background. */
  exitApp: sendToBackground,
};
