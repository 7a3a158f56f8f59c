import { HeaderTypes } from "../navigation/HeaderTypes";
import type { Screens } from "../navigation/screens";

export const screens: Screens = {
  WebViewScreen: { load: () => import("./WebViewScreen"), header: HeaderTypes.BACK },
  WebViewScreenWithCancel: { load: () => import("./WebViewScreen"), header: HeaderTypes.CLOSE },
  SilentNotificationScreen: { load: () => import("./SilentNotificationScreen") },
  PermissionPopupScreen: { load: () => import("./PermissionPopupScreen") },
};
