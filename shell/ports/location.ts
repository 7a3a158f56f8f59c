/*
 * Answers where the phone is. A location marked unavailable is dealt with first, by an optional
 * dialog or an error; only then is a position looked for.
 */
import type { LocationService, Position } from "../../platform";
import { Alert } from "../react-native/Alert";
import { settings } from "../react-native/settings";
import { setPermission } from "./permissions";
import { say } from "./say";

/**
 * The browser's own position errors use codes 1 to 3, so callers can tell this one apart.
 */
const SWITCHED_OFF = 5;

function offerToSwitchOn(): Promise<boolean> {
  return new Promise((resolve) => {
    // Makes the handler for a button. The permission is stored before the promise resolves, so the
    // waiting code already finds it granted.
    const answer = (isOn: boolean) => () => {
      if (isOn) setPermission("location", "granted");
      resolve(isOn);
    };
    Alert.alert(say("Turn on location?", "هل تريد تشغيل الموقع؟"), undefined, [
      { text: say("No, thanks", "لا، شكرًا"), onPress: answer(false) },
      { text: say("Turn on", "تشغيل"), onPress: answer(true) },
    ]);
  });
}

/** The device panel's position comes first, then the browser's. */
export const location: LocationService = {
  async getCurrentPosition({ timeout, maximumAge = 0, showLocationDialog } = {}) {
    const isOff = settings.get("permissions")?.location === "unavailable";
    if (isOff && !(showLocationDialog && (await offerToSwitchOn()))) throw { code: SWITCHED_OFF };
    const position = settings.get("position");
    // A set position is always reported as fresh, so timeout and maximumAge matter only for the
    // browser's.
    if (position) return { coords: { ...position, accuracy: 10 }, timestamp: Date.now() };
    return new Promise<Position>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(resolve, reject, { timeout, maximumAge });
    });
  },
};
