/**
 * Keeps the location vocabulary in one place: default options, permission states, error codes and
 * the words callers get. `LocationProviderV2` reads these and writes
 * `_locationServiceAndroidEnabled`, the one field that changes.
 */
const refusals = {
  disabled: "disabled",
  denied: "denied",
  restricted: "restricted",
  never_ask_again: "never_ask_again",
} as const;

/** The words of the phone's location service, and ours for them. */
export class LocationProvider {
  /** In milliseconds. */
  static readonly defaultOptions = {
    accuracy: { android: "balanced", ios: "hundredMeters" },
    timeout: 20_000,
  };

  /**
   * The value for `neverAskAgain` is `blocked` here, while callers are told `never_ask_again`.
   */
  static readonly _androidPermissionsStatus = {
    granted: "granted",
    denied: "denied",
    neverAskAgain: "blocked",
  } as const;

  static readonly _errorCode = {
    PERMISSION_DENIED: 1,
    POSITION_UNAVAILABLE: 2,
    TIMEOUT: 3,
    PLAY_SERVICE_NOT_AVAILABLE: 4,
    SETTINGS_NOT_SATISFIED: 5,
    INTERNAL_ERROR: -1,
  } as const;

  static readonly _authorizationErrorStatus = refusals;
  static readonly authorizationStatus = { ...refusals, granted: "granted" } as const;
  static readonly getLocationError = { ...refusals, unavailable: "unavailable", timeout: "timeout" } as const;

  /** As far as the last request could tell. */
  static _locationServiceAndroidEnabled = true;
}

/**
 * Derived from the object, so a word added there joins the type by itself.
 */
export type LocationError =
  (typeof LocationProvider.getLocationError)[keyof typeof LocationProvider.getLocationError];
