/*
 * Registers the wallet's screens under their names, with what loads each and, for most, its
 * header. The type half adds their props to the app-wide `ScreenParams`, and the value half maps
 * the same names to loaders, so a new screen needs an entry in both. Some entries pass through
 * `forCustomers`, and the top-up's loader also through `withNext`.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { BankFormScreenProps } from "./BankFormScreen";
import type { BankTransferDetailsConfirmScreenProps } from "./BankTransferDetailsConfirmScreen";
import type { BankTransferOTPScreenProps } from "./BankTransferOTPScreen";
import type { BankTransferRequestedScreenProps } from "./BankTransferRequestedScreen";
import type { BankTransferScreenProps } from "./BankTransferScreen";
import type { GiftCardRedeemScreenProps } from "./GiftCardRedeemScreen";
import type { TransactionFilterScreenProps } from "./TransactionFilterScreen";

import type { WalletTopUpScreenProps } from "./WalletTopUpScreen";

/**
 * Merges into the interface that the navigation declares, so other modules can add their own
 * screens to it. The props are imported as types only, which vanish when compiled, so naming them
 * here doesn't pull the screens into this module.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    BankFormScreen: ParamsOf<BankFormScreenProps>;
    BankTransferDetailsConfirmScreen: ParamsOf<BankTransferDetailsConfirmScreenProps>;
    BankTransferOTPScreen: ParamsOf<BankTransferOTPScreenProps>;
    BankTransferRequestedScreen: ParamsOf<BankTransferRequestedScreenProps>;
    BankTransferScreen: ParamsOf<BankTransferScreenProps>;
    GiftCardRedeemScreen: ParamsOf<GiftCardRedeemScreenProps>;
    TransactionFilterScreen: ParamsOf<TransactionFilterScreenProps>;
    /**
     * Names no props of its own, hence the plain `object`.
     */
    WalletScreen: object;
    WalletTopUpScreen: ParamsOf<WalletTopUpScreenProps>;
  }
}

const { BACK_NO_LOGO, CLOSE_NO_LOGO } = HeaderTypes;

/**
 * Being typed as `Screens`, an entry may be absent for a caller, which is why the top-up test
 * reads it with `?.`.
 */
export const screens: Screens = {
  BankFormScreen: forCustomers({ load: () => import("./BankFormScreen"), header: CLOSE_NO_LOGO }),
  BankTransferDetailsConfirmScreen: { load: () => import("./BankTransferDetailsConfirmScreen") },
  BankTransferOTPScreen: forCustomers({
    // The import sits inside a function, so a screen's code is fetched when it is loaded and not
    // with this list.
    load: () => import("./BankTransferOTPScreen"),
    header: BACK_NO_LOGO,
  }),
  BankTransferRequestedScreen: { load: () => import("./BankTransferRequestedScreen") },
  BankTransferScreen: forCustomers({ load: () => import("./BankTransferScreen"), header: CLOSE_NO_LOGO }),
  GiftCardRedeemScreen: forCustomers({ load: () => import("./GiftCardRedeemScreen"), header: CLOSE_NO_LOGO }),
  TransactionFilterScreen: { load: () => import("./TransactionFilterScreen") },
  WalletScreen: forCustomers({ load: () => import("./WalletScreen"), header: BACK_NO_LOGO }),
  WalletTopUpScreen: forCustomers({
    load: withNext(() => import("./WalletTopUpScreen")),
    header: CLOSE_NO_LOGO,
  }),
};
