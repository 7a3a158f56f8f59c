/*
 * Asks for the use of the camera and of notifications, and looks up the current state first, so
 * that a request is made only when that is `denied`. The camera's callback runs only once the use
 * is granted, while the one for notifications gets whatever state results.
 */
import { Alert, Platform } from "react-native";
import { type PermissionState, platform } from "../../platform";
import { showGenericError } from "../api/showGenericError";
import { I18n } from "../i18n/I18n";

const showGenericAlert = () => showGenericError(I18n.t("something_went_wrong"));

export class PermissionsProvider {
  /** Calls back once the camera may be used; everything else ends in an alert or the customer's refusal. */
  static async requestCamera(onGranted: () => void | Promise<void>): Promise<void> {
    const { permissions } = platform;
    // A failed check becomes `unavailable`, which ends in the generic error further down.
    const state = await permissions.check("camera").catch(() => "unavailable" as const);
    if (state === "granted") return onGranted();
    if (state === "limited" || state === "blocked") return PermissionsProvider.cameraSettingsAlert();
    if (state !== "denied") return showGenericAlert();
    // A failed request becomes `undefined` to tell it from a refusal. The failure shows the
    // generic error; a refusal leads to the settings alert on Android and to nothing on iOS.
    const answer = await permissions.request("camera").catch(() => undefined);
    if (answer === undefined) showGenericAlert();
    else if (answer === "granted") await onGranted();
    else if (Platform.OS === "android") PermissionsProvider.cameraSettingsAlert();
  }

  static cameraSettingsAlert(): void {
    Alert.alert("", I18n.t("camera_permissions_description"), [
      { text: I18n.t("common_cancel"), style: "cancel" },
      {
        text: I18n.t("permissions_settings"),
        onPress: () => void platform.permissions.openSettings().catch(showGenericAlert),
      },
    ]);
  }

  /** On iOS the push registration asks by itself. */
  static async requestNotification(callback: (state: PermissionState) => void): Promise<void> {
    if (Platform.OS === "ios") return;
    const { permissions } = platform;
    try {
      const state = await permissions.check("notifications");
      // An error that the callback throws at once is swallowed here as well.
      callback(state === "denied" ? await permissions.request("notifications") : state);
    } catch {
      // Nothing waits for the answer.
    }
  }
}
