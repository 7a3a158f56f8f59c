import { Platform } from "react-native";
import { platform } from "../../platform";

const isIOS = () => Platform.OS === "ios";

/** The insets that the phone's own screen shape asks for. Android keeps its bars clear by itself. */
export class SafeArea {
  static safeAreaInfo: { top?: number; bottom?: number } = {};

  static async init(): Promise<void> {
    try {
      SafeArea.safeAreaInfo = await platform.deviceInfo.getSafeAreaInsets();
    } catch {
      // Without insets the usual bar heights hold.
    }
  }

  static isRequired(): boolean {
    return SafeArea.getBottom() > 0;
  }

  static getStatusBarHeight(): number {
    return isIOS() ? SafeArea.safeAreaInfo.top || 20 : 0;
  }

  static getBottom(): number {
    return isIOS() ? (SafeArea.safeAreaInfo.bottom ?? 0) : 0;
  }
}
