/*
 * Makes the actions through which screens and the store talk about the customer's account. The
 * creators only pack their arguments under a type; they send no request and change no state. Most
 * flows run in steps: a request action, then a success action with the data or a failure action,
 * often with a text. Callbacks travel inside the request action, so such actions hold functions
 * and wouldn't survive being turned into JSON.
 */
import type { CmsPage } from "../cms/CmsPage";
import type { CustomerData } from "../marketplace/WhoamiData";
import { names } from "../store/names";
import type { CustomerMembership, MembershipBanners } from "./CustomerLoyalty";
import type { SignInChallengeData } from "./CustomerService";

/**
 * The strings double as the keys read below, as in `types.CUSTOMER_GET`, so a new action needs its
 * name here first. Not every request has a failure type: loyalty, account banners, account
 * deletion and the sign-in picture have none.
 */
export const CustomerActionTypes = names(
  "CUSTOMER_GET",
  "CUSTOMER_GET_FAILURE",
  "CUSTOMER_CHECK_SESSION",
  "CUSTOMER_SIGN_IN",
  "CUSTOMER_SIGN_IN_SUCCESS",
  "CUSTOMER_SIGN_IN_FAILURE",
  "CUSTOMER_SIGN_IN_V2",
  "CUSTOMER_SIGN_IN_V2_SUCCESS",
  "CUSTOMER_SIGN_IN_V2_FAILURE",
  "CUSTOMER_VERIFY_SIGN_IN",
  "CUSTOMER_VERIFY_SIGN_IN_SUCCESS",
  "CUSTOMER_VERIFY_SIGN_IN_FAILURE",
  "CUSTOMER_SIGN_OUT",
  "CUSTOMER_SIGN_OUT_SUCCESS",
  "CUSTOMER_SIGN_OUT_FAILURE",
  "CUSTOMER_SIGN_UP",
  "CUSTOMER_SIGN_UP_SUCCESS",
  "CUSTOMER_SIGN_UP_FAILURE",
  "CUSTOMER_FORGOT_PASSWORD",
  "CUSTOMER_FORGOT_PASSWORD_SUCCESS",
  "CUSTOMER_FORGOT_PASSWORD_FAILURE",
  "CUSTOMER_UPDATE",
  "CUSTOMER_UPDATE_V2",
  "CUSTOMER_UPDATE_SUCCESS",
  "CUSTOMER_UPDATE_SUCCESS_V2",
  "CUSTOMER_UPDATE_FAILURE",
  "CUSTOMER_UPDATE_PASSWORD",
  "CUSTOMER_UPDATE_PASSWORD_SUCCESS",
  "CUSTOMER_UPDATE_PASSWORD_FAILURE",
  "CUSTOMER_CLEAR_MESSAGE",
  "CUSTOMER_GET_LOYALTY",
  "CUSTOMER_GET_LOYALTY_SUCCESS",
  "CUSTOMER_DELETE_ACCOUNT",
  "CUSTOMER_DELETE_ACCOUNT_SUCCESS",
  "CUSTOMER_GET_ACCOUNT_BANNERS",
  "CUSTOMER_GET_ACCOUNT_BANNERS_SUCCESS",
  "CUSTOMER_SET_ONE_REFERRAL_CODE",
  "CUSTOMER_GET_SIGN_IN_IMAGE",
  "CUSTOMER_GET_SIGN_IN_IMAGE_SUCCESS",
  "CUSTOMER_SET_PRIMARY_PHONE_NUMBER",
);

/**
 * Gets the error as it was thrown, of unknown shape, so it has to be narrowed before use.
 * OnRefusal, in contrast, gets a text ready to show.
 */
type OnError = (error: unknown) => void;
/** Gets what to tell the customer. */
type OnRefusal = (message: string) => void;

const types = CustomerActionTypes;

/**
 * Optional callbacks that aren't given still appear in the action, as undefined, so whoever
 * handles it has to check before calling them.
 */
export const CustomerActions = {
  /** `onValidCustomerStatus` gets the customer, or nothing when the server says that nobody is signed in. */
  getCustomer: (onValidCustomerStatus?: (customer?: CustomerData) => void, onFailure?: OnError) => ({
    type: types.CUSTOMER_GET,
    onValidCustomerStatus,
    onFailure,
  }),
  // Carries no reason; the error itself can only travel through the `onFailure` of getCustomer.
  getCustomerFailure: () => ({ type: types.CUSTOMER_GET_FAILURE }),
  /**
   * Asks in passing whether the server still knows who counts as signed in: nothing moves while it does, and then
   * `onKnown` is called.
   */
  checkSession: (onKnown?: () => void) => ({ type: types.CUSTOMER_CHECK_SESSION, onKnown }),

  // Sign-in with a password. The code by mail or phone has actions of its own, signInV2 and
  // verifySignIn.
  signIn: (email: string, password: string, onSuccess?: () => void, onFailure?: OnRefusal) => ({
    type: types.CUSTOMER_SIGN_IN,
    email,
    password,
    onSuccess,
    onFailure,
  }),
  // Signing in with a password, verifying a code and signing up each report the customer under a
  // type of their own. Code that must react to every sign-in has to listen for all three.
  signInSuccess: (customer: CustomerData) => ({ type: types.CUSTOMER_SIGN_IN_SUCCESS, customer }),
  signInFailure: (message: string) => ({ type: types.CUSTOMER_SIGN_IN_FAILURE, message }),

  /** Sends a one-time code, the first or another. */
  signInV2: (emailOrPhone: string, onSuccess?: () => void, onFailure?: OnRefusal) => ({
    type: types.CUSTOMER_SIGN_IN_V2,
    emailOrPhone,
    onSuccess,
    onFailure,
  }),
  // Means that a code was sent, not that anybody is signed in. The challenge tells how many digits
  // to ask for and how many seconds to wait before another code.
  signInV2Success: (challenge: SignInChallengeData) => ({
    type: types.CUSTOMER_SIGN_IN_V2_SUCCESS,
    challenge,
  }),
  signInV2Failure: (message: string) => ({ type: types.CUSTOMER_SIGN_IN_V2_FAILURE, message }),
  // Second step after signInV2. It takes the address or number again because the service posts it
  // together with the code, so it has to be the one that the code was sent to.
  verifySignIn: (emailOrPhone: string, otp: string, onSuccess?: () => void, onFailure?: OnRefusal) => ({
    type: types.CUSTOMER_VERIFY_SIGN_IN,
    emailOrPhone,
    otp,
    onSuccess,
    onFailure,
  }),
  verifySignInSuccess: (customer: CustomerData) => ({
    type: types.CUSTOMER_VERIFY_SIGN_IN_SUCCESS,
    customer,
  }),
  verifySignInFailure: (message: string) => ({ type: types.CUSTOMER_VERIFY_SIGN_IN_FAILURE, message }),

  // Here `onFailure` gets the raw error and signOutFailure has no text, unlike the sign-in
  // actions, so a screen that wants to explain the failure must word it itself.
  signOut: (onSuccess?: () => void, onFailure?: OnError) => ({
    type: types.CUSTOMER_SIGN_OUT,
    onSuccess,
    onFailure,
  }),
  signOutSuccess: () => ({ type: types.CUSTOMER_SIGN_OUT_SUCCESS }),
  signOutFailure: () => ({ type: types.CUSTOMER_SIGN_OUT_FAILURE }),

  // The first four arguments are all strings, so the compiler won't notice if two of them change
  // places.
  signUp: (
    firstName: string,
    lastName: string,
    email: string,
    password: string,
    onSuccess?: () => void,
    onFailure?: OnRefusal,
  ) => ({ type: types.CUSTOMER_SIGN_UP, firstName, lastName, email, password, onSuccess, onFailure }),
  signUpSuccess: (customer: CustomerData) => ({ type: types.CUSTOMER_SIGN_UP_SUCCESS, customer }),
  signUpFailure: (message: string) => ({ type: types.CUSTOMER_SIGN_UP_FAILURE, message }),

  // Has no callbacks: the outcome comes back only as one of the two actions below, each with a
  // text.
  forgotPassword: (email: string) => ({ type: types.CUSTOMER_FORGOT_PASSWORD, email }),
  forgotPasswordSuccess: (message: string) => ({ type: types.CUSTOMER_FORGOT_PASSWORD_SUCCESS, message }),
  forgotPasswordFailure: (message: string) => ({ type: types.CUSTOMER_FORGOT_PASSWORD_FAILURE, message }),

  /** Names that nobody knows stay as they are. */
  updateCustomer: (firstName: string | undefined, lastName: string | undefined, languageCode: string) => ({
    type: types.CUSTOMER_UPDATE,
    firstName,
    lastName,
    languageCode,
  }),
  /** Null for what the screen doesn't edit. */
  updateCustomerV2: (
    firstName: string | null,
    lastName: string | null,
    languageCode: string | null,
    gender: string | null,
    birthday: string | null,
    nationality: string | null,
  ) => ({
    type: types.CUSTOMER_UPDATE_V2,
    firstName,
    lastName,
    languageCode,
    gender,
    birthday,
    nationality,
  }),
  // Both forms of the update have their own success type but share updateCustomerFailure, so a
  // failure doesn't tell which of them was sent.
  updateCustomerSuccess: (customer: CustomerData) => ({ type: types.CUSTOMER_UPDATE_SUCCESS, customer }),
  updateCustomerSuccessV2: (customer: CustomerData) => ({ type: types.CUSTOMER_UPDATE_SUCCESS_V2, customer }),
  updateCustomerFailure: (message: string) => ({ type: types.CUSTOMER_UPDATE_FAILURE, message }),

  // The present password comes first and the new one second. Both are strings, so a swap would
  // compile.
  updatePassword: (password: string, passwordNew: string) => ({
    type: types.CUSTOMER_UPDATE_PASSWORD,
    password,
    passwordNew,
  }),
  // Carries a text for the customer and no customer data, unlike the success of a profile update.
  updatePasswordSuccess: (message: string) => ({ type: types.CUSTOMER_UPDATE_PASSWORD_SUCCESS, message }),
  updatePasswordFailure: (message: string) => ({ type: types.CUSTOMER_UPDATE_PASSWORD_FAILURE, message }),

  /** Forgets the texts that a screen has shown. */
  clearMessage: () => ({ type: types.CUSTOMER_CLEAR_MESSAGE }),

  // There is no failure action for this, so only `onFailure` can tell a caller that the membership
  // didn't arrive.
  getCustomerLoyalty: (onSuccess?: () => void, onFailure?: OnError) => ({
    type: types.CUSTOMER_GET_LOYALTY,
    onSuccess,
    onFailure,
  }),
  // Spreads its argument, so the action reads { type, data, banners } without a `loyalty` key. The
  // spread comes after `type`, and a field of that name in the argument would replace the action's
  // own.
  getCustomerLoyaltySuccess: (loyalty: { data: CustomerMembership; banners: MembershipBanners }) => ({
    type: types.CUSTOMER_GET_LOYALTY_SUCCESS,
    ...loyalty,
  }),
  // Stands alone, with no success or failure to follow: the code is already known to the caller.
  setOneReferralCode: (referralCode: string) => ({
    type: types.CUSTOMER_SET_ONE_REFERRAL_CODE,
    referralCode,
  }),

  // Takes no `onSuccess`; success is reported by deleteAccountSuccess. The reason code is required
  // here although it's optional in DeactivationReason, so the caller has to settle what a reason
  // without one means.
  deleteAccount: (reasonCode: string, onFailure?: OnError) => ({
    type: types.CUSTOMER_DELETE_ACCOUNT,
    reasonCode,
    onFailure,
  }),
  deleteAccountSuccess: () => ({ type: types.CUSTOMER_DELETE_ACCOUNT_SUCCESS }),

  getAccountBanners: (onSuccess?: () => void, onFailure?: OnError) => ({
    type: types.CUSTOMER_GET_ACCOUNT_BANNERS,
    onSuccess,
    onFailure,
  }),
  // Picks `data` out of the answer and drops whatever else came with it.
  getAccountBannersSuccess: ({ data }: { data: CmsPage }) => ({
    type: types.CUSTOMER_GET_ACCOUNT_BANNERS_SUCCESS,
    data,
  }),

  getSignInScreenImage: () => ({ type: types.CUSTOMER_GET_SIGN_IN_IMAGE }),
  // May be called without a picture; the action then carries `image` as undefined, and readers
  // must allow for that.
  getSignInScreenImageSuccess: (image?: object) => ({
    type: types.CUSTOMER_GET_SIGN_IN_IMAGE_SUCCESS,
    image,
  }),

  setPrimaryPhoneNumber: (primaryPhoneNumber: string) => ({
    type: types.CUSTOMER_SET_PRIMARY_PHONE_NUMBER,
    primaryPhoneNumber,
  }),
};
