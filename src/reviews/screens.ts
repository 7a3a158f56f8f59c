/*
 * Makes the review screens known to navigation under one set of names. The `ScreenParams` part
 * tells the compiler what each name takes, and `screens` tells the app at run time how each is
 * loaded and which header it has. The props are imported as types and vanish when compiled, so a
 * screen's module is loaded only once its `load` is called. A new screen needs its line in both
 * parts, under the same name.
 */
import { forCustomers, sheetForCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { DeliveryReviewScreenProps } from "./DeliveryReviewScreen";
import type { DeliverySelectRatingReasonsScreenProps } from "./DeliverySelectRatingReasonsScreen";
import type { ImageUploadOptionsScreenProps } from "./ImageUploadOptionsScreen";
import type { OrderReviewableItemsScreenProps } from "./OrderReviewableItemsScreen";
import type { OrderReviewButtonsListScreenProps } from "./OrderReviewButtonsListScreen";
import type { ReportReviewScreenProps } from "./ReportReviewScreen";
import type { ReviewFilterScreenProps } from "./ReviewFilterScreen";
import type { ReviewProductFormScreenProps } from "./ReviewProductFormScreen";
import type { ReviewProductListScreenProps } from "./ReviewProductListScreen";
import type { ReviewProductScreenProps } from "./ReviewProductScreen";
import type { ReviewPurchaseFormScreenProps } from "./ReviewPurchaseFormScreen";
import type { ReviewReminderFullScreenProps } from "./ReviewReminderFullScreen";
import type { ReviewReminderScreenProps } from "./ReviewReminderScreen";
import type { ReviewReminderSuccessScreenProps } from "./ReviewReminderSuccessScreen";
import type { ReviewSellersScreenProps } from "./ReviewSellersScreen";
import type { ReviewSuccessScreenProps } from "./ReviewSuccessScreen";
import type { ReviewsScreenProps } from "./ReviewsScreen";
import type { ReviewUpdateNameScreenProps } from "./ReviewUpdateNameScreen";

/**
 * Merges into the interface that the navigation module exports, so these names share one space
 * with those merged in elsewhere: the same name with another type doesn't compile.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * The params are derived from the screen's own props, so a prop changed there changes what
     * callers must pass, without an edit here.
     */
    DeliveryReviewScreen: ParamsOf<DeliveryReviewScreenProps>;
    DeliverySelectRatingReasonsScreen: ParamsOf<DeliverySelectRatingReasonsScreenProps>;
    ImageUploadOptionsScreen: ParamsOf<ImageUploadOptionsScreenProps>;
    OrderReviewButtonsListScreen: ParamsOf<OrderReviewButtonsListScreenProps>;
    OrderReviewableItemsScreen: ParamsOf<OrderReviewableItemsScreenProps>;
    ReportReviewScreen: ParamsOf<ReportReviewScreenProps>;
    ReviewFilterScreen: ParamsOf<ReviewFilterScreenProps>;
    ReviewProductFormScreen: ParamsOf<ReviewProductFormScreenProps>;
    /**
     * The key lacks the `Screen` that its module and props have. Whoever opens it has to use this
     * shorter name, and the entry in `screens` must match it.
     */
    ReviewProductList: ParamsOf<ReviewProductListScreenProps>;
    ReviewProductScreen: ParamsOf<ReviewProductScreenProps>;
    ReviewPurchaseFormScreen: ParamsOf<ReviewPurchaseFormScreenProps>;
    ReviewReminderFullScreen: ParamsOf<ReviewReminderFullScreenProps>;
    ReviewReminderScreen: ParamsOf<ReviewReminderScreenProps>;
    ReviewReminderSuccessScreen: ParamsOf<ReviewReminderSuccessScreenProps>;
    ReviewSellersScreen: ParamsOf<ReviewSellersScreenProps>;
    ReviewSuccessScreen: ParamsOf<ReviewSuccessScreenProps>;
    ReviewUpdateNameScreen: ParamsOf<ReviewUpdateNameScreenProps>;
    ReviewsScreen: ParamsOf<ReviewsScreenProps>;
  }
}

/**
 * Whether a screen goes through `forCustomers` is settled here, entry by entry, and not within the
 * screen. A plain `{ load }` goes without that wrapper, so moving an entry from one form to the
 * other changes how it opens although its module stays the same.
 */
export const screens: Screens = {
  DeliveryReviewScreen: forCustomers({
    // The path is spelled out in every `import()` because the bundler has to find it by reading
    // the source; one put together at run time wouldn't be resolved.
    load: () => import("./DeliveryReviewScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  DeliverySelectRatingReasonsScreen: { load: () => import("./DeliverySelectRatingReasonsScreen") },
  ImageUploadOptionsScreen: { load: () => import("./ImageUploadOptionsScreen") },
  OrderReviewButtonsListScreen: { load: () => import("./OrderReviewButtonsListScreen") },
  OrderReviewableItemsScreen: forCustomers({
    // This screen and `ReviewReminderFullScreen` take a `CLOSE` header, while the others wrapped
    // in `forCustomers` take one of the `BACK` kinds.
    load: () => import("./OrderReviewableItemsScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
  }),
  ReportReviewScreen: forCustomers({ load: () => import("./ReportReviewScreen"), header: HeaderTypes.BACK }),
  ReviewFilterScreen: { load: () => import("./ReviewFilterScreen") },
  ReviewProductFormScreen: forCustomers({
    load: () => import("./ReviewProductFormScreen"),
    header: HeaderTypes.BACK,
  }),
  ReviewProductList: { load: () => import("./ReviewProductListScreen") },
  ReviewProductScreen: forCustomers({
    load: () => import("./ReviewProductScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  ReviewPurchaseFormScreen: forCustomers({
    load: () => import("./ReviewPurchaseFormScreen"),
    header: HeaderTypes.BACK,
  }),
  ReviewReminderFullScreen: forCustomers({
    // Not to be mixed up with `ReviewReminderScreen`, which goes through `sheetForCustomers` and
    // names no header.
    load: () => import("./ReviewReminderFullScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
  }),
  ReviewReminderScreen: sheetForCustomers({ load: () => import("./ReviewReminderScreen") }),
  ReviewReminderSuccessScreen: { load: () => import("./ReviewReminderSuccessScreen") },
  ReviewSellersScreen: forCustomers({
    load: () => import("./ReviewSellersScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  ReviewSuccessScreen: { load: () => import("./ReviewSuccessScreen") },
  ReviewUpdateNameScreen: { load: () => import("./ReviewUpdateNameScreen") },
  ReviewsScreen: { load: () => import("./ReviewsScreen"), header: HeaderTypes.BACK },
};
