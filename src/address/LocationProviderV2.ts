import { type LocationService, type Position, platform } from "../../platform";

type Options = Parameters<LocationService["getCurrentPosition"]>[0];

export const LocationProviderV2 = {
  /** Keeps the time-out by its own clock: the platform's may stand still while it asks for permission. */
  getCurrentPosition(options: Options = {}): Promise<Position> {
    const position = platform.location.getCurrentPosition(options);
    if (options.timeout === undefined) return position;
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject({ code: "timeout" }), options.timeout);
      position.then(resolve, reject).finally(() => clearTimeout(timer));
    });
  },
};
