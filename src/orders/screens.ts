import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { OrderMessagesListScreenProps } from "./OrderMessagesListScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    OrderMessagesListScreen: ParamsOf<OrderMessagesListScreenProps>;
  }
}

export const screens: Screens = {
  OrderMessagesListScreen: { load: () => import("./OrderMessagesListScreen") },
};
