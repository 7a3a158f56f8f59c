import { platform } from "../../platform";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";

/** The phone's permission to track, which the app asks for only after it has said why. */
export const TrackingAuthorization = {
  /** Calls back once the customer has answered, or when there is nothing to ask. */
  async requestPermission(navigator: ScreenNavigator, onDone?: () => void): Promise<void> {
    const isWanted = appStore.getState()?.settings.appPermissions.trackingAuthorization;
    const state = isWanted && (await platform.permissions.check("tracking").catch(() => undefined));
    if (state !== "denied") {
      onDone?.();
      return;
    }
    const requestPermission = () =>
      void platform.permissions
        .request("tracking")
        .catch(() => undefined)
        .then(() => onDone?.());
    await navigator.showModal({ screen: "zarn.PermissionPopupScreen", passProps: { requestPermission } });
  },
};
