/*
 * Keeps a chosen environment and its custom settings in the phone's storage until
 * handleDeepLinkEnv applies them. That call removes both entries whether or not they could be
 * used, which limits an override to one run.
 */
import { platform } from "../../platform";
import { setBaseUrl } from "./ApiClient";
import config, { type Environment } from "./altConfig";
import type { CustomConfig } from "./ConfigUtil";

/** Another environment for the next run of the app, and for that one alone. */
export class SettingsDeepLink {
  static readonly KEY = "@ZarnAppStore:deepLinkEnv";
  static readonly CUSTOM_CONFIG_KEY = "@ZarnAppStore:deepLinkUrlConfig";

  static isValidEnv(env: unknown): env is Environment {
    return env === "staging" || env === "production";
  }

  static async setDeepLinkEnv(env: string, customConfig: CustomConfig = {}): Promise<void> {
    if (!SettingsDeepLink.isValidEnv(env)) throw new Error(`Invalid env ${env}`);
    // The environment is what makes handleDeepLinkEnv act, so it is written last, once its
    // settings are there.
    await platform.storage.setItem(SettingsDeepLink.CUSTOM_CONFIG_KEY, JSON.stringify(customConfig));
    await platform.storage.setItem(SettingsDeepLink.KEY, env);
  }

  static async handleDeepLinkEnv(): Promise<void> {
    try {
      const env = await platform.storage.getItem(SettingsDeepLink.KEY);
      const stored = await platform.storage.getItem(SettingsDeepLink.CUSTOM_CONFIG_KEY);
      const customConfig: CustomConfig = stored ? JSON.parse(stored) : {};
      if (SettingsDeepLink.isValidEnv(env)) {
        setBaseUrl({ env, customConfig });
        config.env = env;
      }
    } catch {
      // The app runs in the environment that it was built for.
    }
    // Outside the try, so that settings which can't be read are also forgotten and don't fail
    // again at the next start.
    await SettingsDeepLink.removeDeepLinkEnv();
  }

  static async removeDeepLinkEnv(): Promise<void> {
    const keys = [SettingsDeepLink.KEY, SettingsDeepLink.CUSTOM_CONFIG_KEY];
    // One removal that fails neither keeps the other entry from going nor rejects the call.
    await Promise.allSettled(keys.map((key) => platform.storage.removeItem(key)));
  }
}
