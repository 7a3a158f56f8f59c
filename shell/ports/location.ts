import type { LocationService, Position, PositionErrorCode } from "../../platform";
import { settings } from "../react-native/settings";

const refusals: Partial<Record<string, PositionErrorCode>> = {
  denied: "denied",
  blocked: "never_ask_again",
  unavailable: "disabled",
};

function askBrowser(maximumAge = 0): Promise<Position> {
  return new Promise((resolve, reject) => {
    const fail = ({ code }: GeolocationPositionError) => {
      const named: PositionErrorCode = code === 1 ? "denied" : code === 3 ? "timeout" : "unavailable";
      reject({ code: named });
    };
    navigator.geolocation.getCurrentPosition(resolve, fail, { maximumAge });
  });
}

/** The device panel's position comes first, then the browser's. */
export const location: LocationService = {
  getCurrentPosition({ timeout = 20_000, maximumAge } = {}) {
    const refusal = refusals[settings.get("permissions")?.location ?? ""];
    if (refusal) return Promise.reject({ code: refusal });
    const position = settings.get("position");
    if (position) return Promise.resolve({ coords: { ...position, accuracy: 10 }, timestamp: Date.now() });
    // The browser's own time-out stands still while it asks for the permission.
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject({ code: "timeout" satisfies PositionErrorCode }), timeout);
      askBrowser(maximumAge)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },
};
