import { Linking } from "react-native";

export const LinkManager = {
  /** Opens another app, or its store page when it is not installed. */
  async openApp({ appUrl, storeUrl }: { appName?: string; appUrl: string; storeUrl: string }): Promise<void> {
    try {
      await Linking.openURL(appUrl);
    } catch {
      await Linking.openURL(storeUrl);
    }
  },
};
