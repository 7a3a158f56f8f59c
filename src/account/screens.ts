import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { PhoneCodeListingScreenProps } from "./PhoneCodeListingScreen";
import type { SingleLoginSignUpScreenProps } from "./SingleLoginSignUpScreen";
import type { VerifySignInScreenProps } from "./VerifySignInScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    PhoneCodeListingScreen: ParamsOf<PhoneCodeListingScreenProps>;
    SingleLoginSignUpScreen: ParamsOf<SingleLoginSignUpScreenProps>;
    VerifySignInScreen: ParamsOf<VerifySignInScreenProps>;
  }
}

export const screens: Screens = {
  PhoneCodeListingScreen: { load: () => import("./PhoneCodeListingScreen") },
  SingleLoginSignUpScreen: { load: () => import("./SingleLoginSignUpScreen") },
  VerifySignInScreen: { load: () => import("./VerifySignInScreen") },
};
