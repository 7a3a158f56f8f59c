import config, { type Environment } from "./altConfig";
import { isBaseDomain, isOwnAddress } from "./ownHosts";

export type CustomConfig = Readonly<Record<string, unknown>>;

/** Other addresses for one run of the app, in the staging environment alone. */
export class ConfigUtil {
  static updateConfig(env: Environment, customConfig: CustomConfig = {}): void {
    if (env !== "staging") return;
    for (const [key, value] of Object.entries(customConfig)) {
      const valid = ConfigUtil.getValidConfig(value, key);
      if (valid) Object.assign(config, { [key]: valid });
    }
  }

  /** The value to take, or the empty text: sign-in calls must never leave for somebody else's host. */
  static getValidConfig(value: unknown, key: string): string {
    if (typeof value !== "string") return "";
    if (key === "env") return value;
    if (key === "defaultSubDomain") return /^[a-z\d-]+$/i.test(value) ? value : "";
    return isBaseDomain(value) || isOwnAddress(value) ? value : "";
  }
}
