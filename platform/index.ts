import type { DeviceServices } from "./device";
import type { NavigationHost } from "./navigation";
import type { Sdks } from "./sdks";
import type { NativeViews } from "./views";

export type * from "./device";
export type * from "./navigation";
export type * from "./sdks";
export type * from "./views";

/** Everything that the app asks of a phone beyond the UI toolkit. */
export interface Platform extends DeviceServices, Sdks {
  navigation: NavigationHost;
  views: NativeViews;
}

/** The ports, filled in by the shell before the app starts. */
export const platform = {} as Platform;

/** Called once by a shell; tests hand over the fakes that they need. */
export function providePlatform(ports: Partial<Platform>): void {
  Object.assign(platform, ports);
}
