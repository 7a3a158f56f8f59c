/*
 * Registers the game card screens with the app's navigation: the parameters that each one takes,
 * and how its code is loaded and which header it has. The props are imported as types alone, which
 * vanish when the code is built, so this table doesn't pull in the screens. Their code comes with
 * the import() inside load, when that is called. A new screen needs an entry in both the interface
 * and the table, under the same name.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { GameCardsAddCardScreenProps } from "./GameCardsAddCardScreen";
import type { GameCardsAllCategoriesScreenProps } from "./GameCardsAllCategoriesScreen";
import type { GameCardsFiltersScreenProps } from "./GameCardsFiltersScreen";
import type { GameCardsOrderDetailsScreenProps } from "./GameCardsOrderDetailsScreen";
import type { GameCardsOrderPlacementScreenProps } from "./GameCardsOrderPlacementScreen";
import type { GameCardsPastOrderScreenProps } from "./GameCardsPastOrderScreen";
import type { GameCardsPaymentStatusScreenProps } from "./GameCardsPaymentStatusScreen";
import type { GameCardsRedeemInfoScreenProps } from "./GameCardsRedeemInfoScreen";
import type { GameCardsSelectPaymentMethodScreenProps } from "./GameCardsSelectPaymentMethodScreen";
import type { GameCardsStoreScreenProps } from "./GameCardsStoreScreen";

/**
 * Declaration merging adds these names to the ScreenParams of the navigation, so that its types
 * know them wherever they are used. The interface must keep that name, or nothing is merged.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    GameCardsAddCardScreen: ParamsOf<GameCardsAddCardScreenProps>;
    GameCardsAllCategoriesScreen: ParamsOf<GameCardsAllCategoriesScreenProps>;
    GameCardsFiltersScreen: ParamsOf<GameCardsFiltersScreenProps>;
    /**
     * Takes no props from its opener, hence no ParamsOf; the list of past orders is the same.
     */
    GameCardsLandingScreen: object;
    GameCardsOrderDetailsScreen: ParamsOf<GameCardsOrderDetailsScreenProps>;
    GameCardsOrderPlacementScreen: ParamsOf<GameCardsOrderPlacementScreenProps>;
    GameCardsPastOrderScreen: ParamsOf<GameCardsPastOrderScreenProps>;
    GameCardsPastOrdersScreen: object;
    GameCardsPaymentStatusScreen: ParamsOf<GameCardsPaymentStatusScreenProps>;
    GameCardsRedeemInfoScreen: ParamsOf<GameCardsRedeemInfoScreenProps>;
    GameCardsSelectPaymentMethodScreen: ParamsOf<GameCardsSelectPaymentMethodScreenProps>;
    GameCardsStoreScreen: ParamsOf<GameCardsStoreScreenProps>;
  }
}

/**
 * Taken out once, as most entries below use one of the two.
 */
const { BACK_NO_LOGO, CLOSE_NO_LOGO } = HeaderTypes;

/**
 * Entries without a header are left to whatever the navigation does by default. Placing an order
 * and looking at past ones go through forCustomers; the payment status screen itself doesn't. The
 * placement screen also names the payment status screen as the one that follows it.
 */
export const screens: Screens = {
  GameCardsAddCardScreen: { load: () => import("./GameCardsAddCardScreen") },
  GameCardsAllCategoriesScreen: {
    // Stays a function: a bare import() here would load the screen as soon as the table is read.
    load: () => import("./GameCardsAllCategoriesScreen"),
    header: BACK_NO_LOGO,
  },
  GameCardsFiltersScreen: { load: () => import("./GameCardsFiltersScreen"), header: CLOSE_NO_LOGO },
  GameCardsLandingScreen: { load: () => import("./GameCardsLandingScreen"), header: BACK_NO_LOGO },
  GameCardsOrderDetailsScreen: { load: () => import("./GameCardsOrderDetailsScreen"), header: BACK_NO_LOGO },
  GameCardsOrderPlacementScreen: forCustomers({
    load: withNext(
      () => import("./GameCardsOrderPlacementScreen"),
      () => import("./GameCardsPaymentStatusScreen"),
    ),
    header: BACK_NO_LOGO,
  }),
  GameCardsPastOrderScreen: forCustomers({
    load: () => import("./GameCardsPastOrderScreen"),
    header: BACK_NO_LOGO,
  }),
  GameCardsPastOrdersScreen: forCustomers({
    load: () => import("./GameCardsPastOrdersScreen"),
    header: BACK_NO_LOGO,
  }),
  GameCardsPaymentStatusScreen: { load: () => import("./GameCardsPaymentStatusScreen") },
  GameCardsRedeemInfoScreen: { load: () => import("./GameCardsRedeemInfoScreen") },
  GameCardsSelectPaymentMethodScreen: { load: () => import("./GameCardsSelectPaymentMethodScreen") },
  GameCardsStoreScreen: { load: () => import("./GameCardsStoreScreen"), header: BACK_NO_LOGO },
};
