import type { PermissionName, PermissionState } from "../../platform";

/** What the phone itself remembers, apart from the app's own storage. */
interface Settings {
  platform: "ios" | "android";
  showTextKeys: boolean;
  firstGroceries: boolean;
  position: { latitude: number; longitude: number } | null;
  permissions: Partial<Record<PermissionName, PermissionState>>;
  /** Set by the app for its next start. */
  forceRTL: boolean;
  allowRTL: boolean;
  deviceId: string;
}

const key = (name: string) => `phone:${name}`;

export const settings = {
  get<Name extends keyof Settings>(name: Name): Settings[Name] | undefined {
    const text = localStorage.getItem(key(name));
    try {
      return text === null ? undefined : JSON.parse(text);
    } catch {
      return undefined;
    }
  },
  set<Name extends keyof Settings>(name: Name, value: Settings[Name]): void {
    localStorage.setItem(key(name), JSON.stringify(value));
  },
  /** Forgets what belongs to the installed app; the choices of the device panel stay. */
  uninstall(): void {
    for (const name of ["permissions", "forceRTL", "allowRTL", "deviceId"])
      localStorage.removeItem(key(name));
  },
};
