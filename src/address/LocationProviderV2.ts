import { type LocationService, type Position, type PositionErrorCode, platform } from "../../platform";

type Options = Parameters<LocationService["getCurrentPosition"]>[0];

export const LocationProviderV2 = {
  /** Why the last request failed; absent when it did not. */
  lastErrorState: undefined as PositionErrorCode | undefined,

  /** Keeps the time-out by its own clock: the platform's may stand still while it asks for permission. */
  async getCurrentPosition(options: Options = {}): Promise<Position> {
    try {
      const position = await within(platform.location.getCurrentPosition(options), options.timeout);
      LocationProviderV2.lastErrorState = undefined;
      return position;
    } catch (error) {
      LocationProviderV2.lastErrorState = (error as { code?: PositionErrorCode }).code ?? "unavailable";
      throw error;
    }
  },
};

function within(position: Promise<Position>, timeout?: number): Promise<Position> {
  if (timeout === undefined) return position;
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject({ code: "timeout" }), timeout);
    position.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
