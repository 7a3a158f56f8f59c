import type { ComponentType, Ref } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { type LocationService, type MapPoint, platform } from "../../platform";

interface HMSCamera {
  target: MapPoint;
  zoom: number;
}

export interface HMSMapHandle {
  setCameraPosition(camera: HMSCamera): void;
}

/** That map has a camera in place of a region. */
export interface HMSMapProps {
  ref?: Ref<HMSMapHandle>;
  style?: StyleProp<ViewStyle>;
  mapType?: number;
  /** Holds the map there for as long as it is given. */
  camera?: HMSCamera;
  onMapReady: () => void;
  onCameraMoveStarted?: () => void;
  onCameraIdle: (event: { target: MapPoint }) => void;
}

/** What a build for phones with Huawei mobile services fills in before the app starts. */
export const FlavorPackagesProvider: {
  HMSAvailability?: () => Promise<boolean>;
  HMSMap?: ComponentType<HMSMapProps>;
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
