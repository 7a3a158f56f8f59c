/*
 * Lists the account screens twice under the same names: once as types, saying which params each
 * takes, and once as a table, saying how each is loaded and which header it has. The screens'
 * props are imported as types only, which vanish when compiled, so the table pulls in no screen
 * until its load is called. A new screen needs an entry in both places. Navigation calls use these
 * names with "zarn." in front, as in "zarn.SignInScreen".
 */
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { EmailVerificationScreenProps } from "./EmailVerificationScreen";
import { forCustomers } from "./forCustomers";
import type { PasswordDisclaimerScreenProps } from "./PasswordDisclaimerScreen";
import type { PersonalizedExperienceNationalityListingScreenProps } from "./PersonalizedExperienceNationalityListingScreen";
import type { PersonalizedExperienceSuccessScreenProps } from "./PersonalizedExperienceSuccessScreen";
import type { PhoneCodeListingScreenProps } from "./PhoneCodeListingScreen";
import type { PhoneVerificationScreenProps } from "./PhoneVerificationScreen";
import type { PreferencesScreenProps } from "./PreferencesScreen";
import type { ProfileEditScreenV2Props } from "./ProfileEditScreenV2";
import type { SignInScreenProps } from "./password/SignInScreen";
import type { SignUpScreenProps } from "./password/SignUpScreen";
import type { SingleLoginSignUpScreenProps } from "./SingleLoginSignUpScreen";
import type { VerifySignInScreenProps } from "./VerifySignInScreen";

/** These replace each other within one modal, where a screen passes its marketplace on by itself. */
interface Replacing {
  /**
   * Optional, because the first of these screens to open has no predecessor to pass it on.
   */
  marketplaceParentContext?: MarketplaceContext;
}

/**
 * Declaration merging: these members are added to the ScreenParams interface that the navigation
 * module declares. It produces no code, and the path must keep pointing at that module, or the
 * names would no longer be known there.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * A plain object names no params, so the compiler points out neither a missing nor a misspelt
     * one for the screens declared this way.
     */
    AccountScreen: object;
    AccountDeletionScreen: object;
    CountrySelectScreen: object;
    NotificationSettingsScreen: object;
    PasswordEditScreen: object;
    /**
     * ParamsOf derives the params from the screen's own props, so a changed prop shows up as a
     * type error where the screen is opened.
     */
    PersonalizedExperienceNationalityListingScreen: ParamsOf<PersonalizedExperienceNationalityListingScreenProps>;
    PersonalizedExperienceSuccessScreen: ParamsOf<PersonalizedExperienceSuccessScreenProps>;
    PreferencesScreen: ParamsOf<PreferencesScreenProps>;
    ProfileEditScreen: object;
    ProfileEditScreenV2: ParamsOf<ProfileEditScreenV2Props>;
    ProfileScreen: object;
    QRCodeScreen: object;
    EmailVerificationScreen: ParamsOf<EmailVerificationScreenProps>;
    PasswordDisclaimerScreen: ParamsOf<PasswordDisclaimerScreenProps>;
    PhoneVerificationScreen: ParamsOf<PhoneVerificationScreenProps>;
    /**
     * Takes the same params as the entry above, because both names load the same component.
     */
    PhoneVerificationScreenWithoutCancel: ParamsOf<PhoneVerificationScreenProps>;
    SecuritySettingsScreen: object;
    PhoneCodeListingScreen: ParamsOf<PhoneCodeListingScreenProps>;
    ForgotPasswordScreen: Replacing;
    /**
     * The marketplace isn't among the screen's declared props, so it is added here; the forms pass
     * it beside onSuccess when they replace each other.
     */
    SignInScreen: ParamsOf<SignInScreenProps> & Replacing;
    SignUpScreen: ParamsOf<SignUpScreenProps> & Replacing;
    SingleLoginSignUpScreen: ParamsOf<SingleLoginSignUpScreenProps>;
    VerifySignInScreen: ParamsOf<VerifySignInScreenProps>;
  }
}

/**
 * Each load is a function around import(), so the module is fetched when the function is called,
 * not when this table is read. Entries wrapped in forCustomers are registered as whatever that
 * returns, so load and header must go inside the call.
 */
export const screens: Screens = {
  AccountScreen: { load: () => import("./AccountScreen") },
  EmailVerificationScreen: { load: () => import("./EmailVerificationScreen") },
  PasswordDisclaimerScreen: { load: () => import("./PasswordDisclaimerScreen") },
  PhoneVerificationScreen: forCustomers({
    // The entry with the close header. PhoneVerificationScreenWithoutCancel loads this same module
    // but sets no header, so a change to the screen affects both names.
    load: () => import("./PhoneVerificationScreen"),
    header: HeaderTypes.CLOSE,
  }),
  PhoneVerificationScreenWithoutCancel: forCustomers({ load: () => import("./PhoneVerificationScreen") }),
  SecuritySettingsScreen: {
    load: () => import("./SecuritySettingsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  },
  PhoneCodeListingScreen: { load: () => import("./PhoneCodeListingScreen") },
  ForgotPasswordScreen: { load: () => import("./password/ForgotPasswordScreen") },
  SignInScreen: { load: () => import("./password/SignInScreen") },
  SignUpScreen: { load: () => import("./password/SignUpScreen") },
  SingleLoginSignUpScreen: { load: () => import("./SingleLoginSignUpScreen") },
  VerifySignInScreen: { load: () => import("./VerifySignInScreen") },

  ProfileScreen: forCustomers({ load: () => import("./ProfileScreen"), header: HeaderTypes.BACK_NO_LOGO }),
  ProfileEditScreen: forCustomers({ load: () => import("./ProfileEditScreen"), header: HeaderTypes.CLOSE }),
  ProfileEditScreenV2: forCustomers({
    load: () => import("./ProfileEditScreenV2"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  PersonalizedExperienceNationalityListingScreen: {
    // Neither this entry nor PersonalizedExperienceSuccessScreen names a header or goes through
    // forCustomers, unlike the profile screens above.
    load: () => import("./PersonalizedExperienceNationalityListingScreen"),
  },
  PersonalizedExperienceSuccessScreen: { load: () => import("./PersonalizedExperienceSuccessScreen") },
  PasswordEditScreen: forCustomers({ load: () => import("./PasswordEditScreen"), header: HeaderTypes.CLOSE }),
  AccountDeletionScreen: forCustomers({
    load: () => import("./AccountDeletionScreen"),
    header: HeaderTypes.CLOSE,
  }),
  CountrySelectScreen: { load: () => import("./CountrySelectScreen") },
  NotificationSettingsScreen: forCustomers({
    load: () => import("./NotificationSettingsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  PreferencesScreen: forCustomers({
    load: () => import("./PreferencesScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  QRCodeScreen: forCustomers({ load: () => import("./QRCodeScreen"), header: HeaderTypes.BACK_NO_LOGO }),
};
