import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ImageUploadOptionsScreenProps } from "./ImageUploadOptionsScreen";
import type { ReportReviewScreenProps } from "./ReportReviewScreen";
import type { ReviewFilterScreenProps } from "./ReviewFilterScreen";
import type { ReviewsScreenProps } from "./ReviewsScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ImageUploadOptionsScreen: ParamsOf<ImageUploadOptionsScreenProps>;
    ReportReviewScreen: ParamsOf<ReportReviewScreenProps>;
    ReviewFilterScreen: ParamsOf<ReviewFilterScreenProps>;
    ReviewsScreen: ParamsOf<ReviewsScreenProps>;
  }
}

export const screens: Screens = {
  ImageUploadOptionsScreen: { load: () => import("./ImageUploadOptionsScreen") },
  ReportReviewScreen: { load: () => import("./ReportReviewScreen"), header: HeaderTypes.BACK },
  ReviewFilterScreen: { load: () => import("./ReviewFilterScreen") },
  ReviewsScreen: { load: () => import("./ReviewsScreen"), header: HeaderTypes.BACK },
};
