/*
 * Settles at load which phone the app finds itself on: the stored setting wins, then a user agent
 * that names Android, and iOS is left for the rest.
 */
import { settings } from "./settings";

type OS = "ios" | "android";

const os: OS = settings.get("platform") ?? (/android/i.test(navigator.userAgent) ? "android" : "ios");

/** The phone that the device panel chose, fixed until the next start. */
export const Platform = {
  OS: os,
  get Version(): string | number {
    return this.OS === "ios" ? "17.4" : 34;
  },
  get constants() {
    const version = { major: 0, minor: 86, patch: 0, prerelease: null };
    return { isTesting: this.isTesting, isDisableAnimations: false, reactNativeVersion: version };
  },
  isPad: false,
  isTV: false,
  isVision: false,
  isMacCatalyst: false,
  isTesting: false,
  select<T>(choices: Partial<Record<OS | "native" | "default", T>>): T | undefined {
    // The key counts, not its value: on iOS { ios: undefined, default: 1 } gives undefined.
    if (this.OS in choices) return choices[this.OS];
    return "native" in choices ? choices.native : choices.default;
  },
};
