import { useEffect } from "react";
import { Platform } from "react-native";
import { platform } from "../../platform";

/** Screens that hold a secret; one may open before the other has closed. */
let secrets = 0;

function hide(change: 1 | -1): void {
  secrets += change;
  platform.application.setScreenshotsAllowed(secrets === 0);
}

/** Keeps Android from taking pictures of a password or a card number while `isSecret`. */
export function useNoScreenshots(isSecret = true): void {
  useEffect(() => {
    if (Platform.OS !== "android" || !isSecret) return;
    hide(1);
    return () => hide(-1);
  }, [isSecret]);
}
