import { sendToBackground } from "./AppState";
import { backToDialog, phone } from "./phone";

type Listener = () => boolean | null | undefined;

const listeners: Listener[] = [];

/** A press on the phone's back button. True when a dialog or the app has dealt with it. */
export function pressBack(): boolean {
  return backToDialog() || [...listeners].reverse().some((listener) => listener());
}

/** Escape leaves a sheet or a dialog as the back button does; elsewhere it has no meaning on a phone. */
document.addEventListener("keydown", ({ key, target, isComposing }) => {
  const frame = phone();
  const isMeant = key === "Escape" && !isComposing && frame.querySelector('[aria-modal="true"]');
  if (isMeant && (target === document.body || frame.contains(target as Node))) pressBack();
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
