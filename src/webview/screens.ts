/*
 * Ties the names of the web view and popup screens to loaders that import their code when called,
 * and to the types of their parameters. Both web view names load the same module; here they differ
 * in the header, back or close.
 */
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { WebViewScreenProps } from "./WebViewScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    WebViewScreen: ParamsOf<WebViewScreenProps>;
    WebViewScreenWithCancel: ParamsOf<WebViewScreenProps>;
    SilentNotificationScreen: object;
    PermissionPopupScreen: object;
  }
}

export const screens: Screens = {
  WebViewScreen: { load: () => import("./WebViewScreen"), header: HeaderTypes.BACK },
  WebViewScreenWithCancel: { load: () => import("./WebViewScreen"), header: HeaderTypes.CLOSE },
  SilentNotificationScreen: { load: () => import("./SilentNotificationScreen") },
  PermissionPopupScreen: { load: () => import("./PermissionPopupScreen") },
};
