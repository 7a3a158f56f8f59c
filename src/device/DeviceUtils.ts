/*
 * Reads the ids of the device and whether it folds when `init` runs, and keeps them in static
 * fields. The getters for the ids don't wait: before `init` has got that far, they answer with
 * empty strings.
 */
import { Platform } from "react-native";
import { platform } from "../../platform";
import { setDeviceId } from "../api/defaultHeaders";

export class DeviceUtils {
  static deviceUID = "";
  static deviceIdfv = "";
  static isFoldable = false;

  static async init(): Promise<void> {
    try {
      DeviceUtils.deviceUID = await platform.deviceInfo.getUniqueId();
      // Passed on before the calls below, so that a failure in one of those doesn't keep the id
      // from the headers.
      setDeviceId(DeviceUtils.deviceUID);
      if (Platform.OS === "android") {
        DeviceUtils.deviceIdfv = DeviceUtils.deviceUID;
        DeviceUtils.isFoldable = await platform.deviceInfo.hasSystemFeature(
          "android.hardware.sensor.hinge_angle",
        );
      } else {
        DeviceUtils.deviceIdfv = (await platform.deviceInfo.getIds()).vendorId;
      }
    } catch {
      // The app works without ids.
    }
  }

  static getDeviceUID(): string {
    return DeviceUtils.deviceUID;
  }

  static getDeviceIdfv(): string {
    return DeviceUtils.deviceIdfv;
  }

  static getDeviceOSVersion(): string {
    return platform.deviceInfo.systemVersion;
  }
}
