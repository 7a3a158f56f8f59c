import type { ComponentType } from "react";
import { Platform } from "react-native";
import { type LocationService, type MapViewProps, platform } from "../../platform";

/** What a build for phones with Huawei mobile services fills in before the app starts. */
export const FlavorPackagesProvider: {
  HMSAvailability?: () => Promise<boolean>;
  HMSMap?: ComponentType<MapViewProps>;
  MapTypes?: { readonly NORMAL: number };
  HMSLocation?: LocationService;
} = {};

export class FlavorManager {
  static isHuawei = false;

  static async init(): Promise<void> {
    if (Platform.OS !== "android") return;
    try {
      if (!(await FlavorManager.isHuaweiFlawor())) return;
      FlavorManager.isHuawei = (await FlavorPackagesProvider.HMSAvailability?.()) ?? false;
    } catch {
      // The standard map and location serve.
    }
  }

  static isHuaweiFlawor(): Promise<boolean> {
    return platform.application.isHuaweiFlavour();
  }
}
