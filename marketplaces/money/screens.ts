import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { MoneyContactsScreenProps } from "./contacts";
import type { MoneyGuideScreenProps } from "./guide";
import type { MoneyTransferableBalanceInfoScreenProps } from "./guide/MoneyTransferableBalanceInfoScreen";
import type { MoneyPhoneNumberOrEmailScreenProps } from "./lookup";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    MoneyContactsScreen: ParamsOf<MoneyContactsScreenProps>;
    MoneyGuideScreen: ParamsOf<MoneyGuideScreenProps>;
    MoneyHomeScreen: object;
    MoneyPhoneNumberOrEmailScreen: ParamsOf<MoneyPhoneNumberOrEmailScreenProps>;
    MoneyTransferableBalanceInfoScreen: ParamsOf<MoneyTransferableBalanceInfoScreenProps>;
  }
}

const marketplace = "money";

export const screens: Screens = {
  MoneyContactsScreen: { load: () => import("./contacts"), marketplace },
  MoneyGuideScreen: { load: () => import("./guide"), marketplace },
  MoneyHomeScreen: { load: () => import("./home"), marketplace },
  MoneyPhoneNumberOrEmailScreen: { load: () => import("./lookup"), marketplace },
  MoneyTransferableBalanceInfoScreen: {
    load: () => import("./guide/MoneyTransferableBalanceInfoScreen"),
    marketplace,
  },
};
