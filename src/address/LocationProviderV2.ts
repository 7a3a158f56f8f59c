import { type LocationService, type Position, platform } from "../../platform";
import { type LocationError, LocationProvider } from "./LocationProvider";

interface Options extends NonNullable<Parameters<LocationService["getCurrentPosition"]>[0]> {
  /** The customer acted, or a screen needs the position now: worth asking for the permission. */
  forceLocationRequest?: boolean;
}

const { _errorCode, getLocationError: errors } = LocationProvider;

const errorOf = new Map<unknown, LocationError>([
  [_errorCode.PERMISSION_DENIED, errors.denied],
  [_errorCode.TIMEOUT, errors.timeout],
  [_errorCode.SETTINGS_NOT_SATISFIED, errors.disabled],
]);

/** Where the device is, in degrees. */
export class LocationProviderV2 {
  static readonly geolocationErrorStatus = errors;
  /** Why the last request failed; absent when it did not. */
  static lastErrorState?: LocationError;

  /** Rejects with one of `geolocationErrorStatus`. */
  static async getCurrentPosition(options: Options = {}): Promise<Position> {
    const { forceLocationRequest = false, ...request } = { ...LocationProvider.defaultOptions, ...options };
    const refusal = await getRefusal(forceLocationRequest);
    try {
      if (refusal) throw refusal;
      const position = await within(platform.location.getCurrentPosition(request), request.timeout);
      LocationProviderV2.lastErrorState = undefined;
      LocationProvider._locationServiceAndroidEnabled = true;
      return position;
    } catch (failure) {
      const error = refusal ?? errorOf.get((failure as { code?: unknown })?.code) ?? errors.unavailable;
      LocationProviderV2.lastErrorState = error;
      if (error === errors.disabled) LocationProvider._locationServiceAndroidEnabled = false;
      throw error;
    }
  }
}

async function getRefusal(mayAsk: boolean): Promise<LocationError | undefined> {
  const { permissions } = platform;
  const { denied, neverAskAgain } = LocationProvider._androidPermissionsStatus;
  const known = await permissions.check("location").catch(() => undefined);
  const state = known === denied && mayAsk ? await permissions.request("location").catch(() => known) : known;
  if (state === neverAskAgain) return errors.never_ask_again;
  return state === denied ? errors.denied : undefined;
}

/** Keeps the time by its own clock as well: the platform's stands still at times. */
function within(position: Promise<Position>, timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject({ code: _errorCode.TIMEOUT }), timeout);
    position.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
