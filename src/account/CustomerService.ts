import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { withRecord } from "../api/withRecord";
import type { CustomerData } from "../marketplace/WhoamiData";

/** A one-time code is on its way. */
export interface SignInChallengeData {
  /** How many digits it has. */
  otpLength: number;
  /** Seconds until another may be asked for. */
  otpCoolDownTimer: number;
  /** Whether it went to a phone or a mailbox, in the server's words; events repeat them. */
  refType: string;
  /** Nobody has an account by this address or number yet: the code will make one. */
  isNewUser: boolean;
  /** A password does as well. */
  isEligiblePasswordSignIn: boolean;
}

export interface CountryPhoneCode {
  /** With its plus sign. */
  dial_code: string;
  name: string;
  country_code: string;
  area_codes: readonly string[];
  nsn?: unknown;
}

export interface CountryPhoneCodeList {
  country_phone_codes: readonly CountryPhoneCode[];
  /** Numbers of other countries are accepted. */
  is_country_intl_phones_enabled: boolean;
}

/** Signs the customer in to the wallet's web app. */
export interface ZarnPayToken {
  token: string;
  /** Good for one use. */
  _wvnonce: string;
  pwa_auth_url: string;
}

export interface DeactivationReason {
  reasonCode?: string;
  name: string;
}

export interface DeactivationConfig {
  accountDeactivationReasons?: readonly DeactivationReason[];
  /** Fragments of HTML. */
  accountDeactivationTandC?: readonly string[];
  accountDeactivationTandCSubtext?: string;
}

export interface Nationality {
  name: string;
  countryCode: string;
}

export interface NationalityList {
  frequentlyUsed?: readonly Nationality[];
  countries?: readonly Nationality[];
}

const customerPath = "/_svc/customer-v1/customer";

const identity = (path: string) => `${getServiceBaseUrl("", "mp-identity-api")}${path}`;

/** Who the customer is: identity, session and profile. */
export const CustomerService = {
  getCustomer: () => ApiClient.get<CustomerData>(identity("customer/get")),
  signIn: (email: string, password: string) =>
    ApiClient.post("/_svc/customer-v1/auth/signin", { email, password }),
  signInV2: (emailOrPhone: string) =>
    ApiClient.post<SignInChallengeData>(identity("auth/sign-in"), { emailOrPhone }),
  verifySignIn: (emailOrPhone: string, otp: string) =>
    ApiClient.post(identity("auth/verify-sign-in"), { emailOrPhone, otp }),
  signOut: () => ApiClient.post(identity("auth/sign-out"), {}),
  signUp: (firstName: string, lastName: string, email: string, password: string) =>
    ApiClient.post(customerPath, { firstName, lastName, email, password }),
  forgotPassword: (email: string) => ApiClient.post("/_svc/customer-v1/auth/reset-password", { email }),
  updateCustomer: (firstName: string | undefined, lastName: string | undefined, languageCode: string) =>
    ApiClient.put<{ data: CustomerData }>(customerPath, { firstName, lastName, languageCode }),
  /** Null leaves a value as it is. */
  updateCustomerV2: (
    firstName: string | null,
    lastName: string | null,
    languageCode: string | null,
    gender: string | null,
    birthDate: string | null,
    nationalityCountryCode: string | null,
  ) =>
    ApiClient.post<CustomerData>(identity("customer/update"), {
      firstName,
      lastName,
      languageCode,
      customerProfile: { gender, birthDate, nationalityCountryCode },
    }),
  updatePassword: (password: string, passwordNew: string) =>
    ApiClient.put(customerPath, { password, passwordNew }),
  getCustomerPhones: () =>
    ApiClient.get<{ data?: readonly string[] }>(`${customerPath}/phones`).then(withRecord),
  requestPhoneCallback: (body: object) => ApiClient.post(`${customerPath}/phone-callback`, body),
  getCustomerLoyalty: () => ApiClient.get(`${customerPath}/loyalty`),
  getZarnPayToken: (body: { redirect_url: string }) =>
    ApiClient.post<ZarnPayToken>("/_svc/customer-v1/auth/token", body),
  getDeactivationConfig: () =>
    ApiClient.get<{ data?: DeactivationConfig }>(`${customerPath}/account/deactivation-config`),
  deleteAccount: (reasonCode: string) =>
    ApiClient.post(`${customerPath}/account/deactivate`, { reason_code: reasonCode }),
  getCountryPhoneCodes: (type?: string) =>
    ApiClient.get<CountryPhoneCodeList>(
      `/_svc/customer-v1/country-phone-codes${type ? `?type=${encodeURIComponent(type)}` : ""}`,
    ),
  /** A picture in Base64. */
  getQRCode: () => ApiClient.get<{ qrCode?: string }>("/_svc/customer-v1/qr-code"),
  resetRateLimit: (token: string) =>
    ApiClient.get<{ message?: string }>(identity(toPath`auth/reset-limit/${token}`)),
  getCountries: () => ApiClient.get<NationalityList>(identity("customer/nationality-countries")),
};
