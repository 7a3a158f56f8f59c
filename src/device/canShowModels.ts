import { Platform } from "react-native";
import { DeviceUtils } from "./DeviceUtils";

const firstSystem = 13;

/** Whether this phone can place a product in its customer's room. */
export const canShowModels = (): boolean =>
  Platform.OS === "ios" && Number.parseInt(DeviceUtils.getDeviceOSVersion(), 10) >= firstSystem;
