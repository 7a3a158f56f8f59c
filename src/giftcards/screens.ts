/*
 * Binds each gift card screen's name to a loader that imports the screen's module on demand and,
 * for some of them, to a header type. The screens' own modules appear here only as type imports,
 * which vanish when compiled, so building the table loads none of their code. The same names are
 * merged into ScreenParams, which ties the params for opening a screen to the props its component
 * declares. Checkout, order details and order history are wrapped by forCustomers before they
 * enter the table.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { CampaignTerm } from "./CashbackCampaignTermsScreen";
import type { GiftCardsAddCardScreenProps } from "./GiftCardsAddCardScreen";
import type { GiftCardsCategoryScreenProps } from "./GiftCardsCategoryScreen";
import type { GiftCardsCheckoutScreenProps } from "./GiftCardsCheckoutScreen";
import type { GiftCardsLandingScreenProps } from "./GiftCardsLandingScreen";
import type { GiftCardsOrderDetailsScreenProps } from "./GiftCardsOrderDetailsScreen";
import type { GiftCardsOrderHistoryScreenProps } from "./GiftCardsOrderHistoryScreen";
import type { GiftCardsPaymentStatusScreenProps } from "./GiftCardsPaymentStatusScreen";
import type { GiftCardsSearchByCategoryScreenProps } from "./GiftCardsSearchByCategoryScreen";
import type { GiftCardsSelectPaymentMethodScreenProps } from "./GiftCardsSelectPaymentMethodScreen";

/**
 * Merges into the ScreenParams interface of the other module by declaration merging. It exists
 * only for the type checker, and the path must resolve to the module that declares the interface.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * Written out by hand where its neighbours derive their params from props. The terms are
     * optional, so the screen has to cope with being opened without them.
     */
    CashbackCampaignTermsScreen: { terms?: readonly CampaignTerm[] };
    GiftCardsAddCardScreen: ParamsOf<GiftCardsAddCardScreenProps>;
    GiftCardsCategoryScreen: ParamsOf<GiftCardsCategoryScreenProps>;
    GiftCardsCheckoutScreen: ParamsOf<GiftCardsCheckoutScreenProps>;
    GiftCardsLandingScreen: ParamsOf<GiftCardsLandingScreenProps>;
    GiftCardsOrderDetailsScreen: ParamsOf<GiftCardsOrderDetailsScreenProps>;
    GiftCardsOrderHistoryScreen: ParamsOf<GiftCardsOrderHistoryScreenProps>;
    GiftCardsPaymentStatusScreen: ParamsOf<GiftCardsPaymentStatusScreenProps>;
    GiftCardsSearchByCategoryScreen: ParamsOf<GiftCardsSearchByCategoryScreenProps>;
    GiftCardsSelectPaymentMethodScreen: ParamsOf<GiftCardsSelectPaymentMethodScreenProps>;
  }
}

/**
 * Entries that name neither constant leave their header unset.
 */
const { BACK, BACK_NO_LOGO } = HeaderTypes;

/**
 * The keys must match those in ScreenParams above. Each import sits inside a function, because a
 * bare import() would start loading as soon as this table is built.
 */
export const screens: Screens = {
  CashbackCampaignTermsScreen: { load: () => import("./CashbackCampaignTermsScreen") },
  GiftCardsAddCardScreen: { load: () => import("./GiftCardsAddCardScreen") },
  GiftCardsCategoryScreen: { load: () => import("./GiftCardsCategoryScreen"), header: BACK_NO_LOGO },
  GiftCardsCheckoutScreen: forCustomers({
    load: withNext(
      () => import("./GiftCardsCheckoutScreen"),
      () => import("./GiftCardsPaymentStatusScreen"),
    ),
    header: BACK_NO_LOGO,
  }),
  GiftCardsLandingScreen: { load: () => import("./GiftCardsLandingScreen"), header: BACK },
  GiftCardsOrderDetailsScreen: forCustomers({
    // The wrapper takes the whole entry, header included, and its result is what the table holds.
    load: () => import("./GiftCardsOrderDetailsScreen"),
    header: BACK_NO_LOGO,
  }),
  GiftCardsOrderHistoryScreen: forCustomers({
    load: () => import("./GiftCardsOrderHistoryScreen"),
    header: BACK_NO_LOGO,
  }),
  GiftCardsPaymentStatusScreen: { load: () => import("./GiftCardsPaymentStatusScreen") },
  GiftCardsSearchByCategoryScreen: {
    load: () => import("./GiftCardsSearchByCategoryScreen"),
    header: BACK_NO_LOGO,
  },
  GiftCardsSelectPaymentMethodScreen: { load: () => import("./GiftCardsSelectPaymentMethodScreen") },
};
