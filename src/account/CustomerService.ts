import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import type { CustomerData } from "../marketplace/WhoamiData";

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

const identity = (path: string) => `${getServiceBaseUrl("", "mp-identity-api")}${path}`;

/** Signs the customer in to the wallet's web app. */
export interface ZarnPayToken {
  token: string;
  /** Good for one use. */
  _wvnonce: string;
  pwa_auth_url: string;
}

export const CustomerService = {
  getZarnPayToken: (body: { redirect_url: string }) =>
    ApiClient.post<ZarnPayToken>("/_svc/customer-v1/auth/token", body),
  getCustomer: () => ApiClient.get<CustomerData>(identity("customer/get")),
  signOut: () => ApiClient.post(identity("auth/sign-out"), {}),
  getCountryPhoneCodes: (type?: string) =>
    ApiClient.get<CountryPhoneCodeList>(
      `/_svc/customer-v1/country-phone-codes${type ? `?type=${encodeURIComponent(type)}` : ""}`,
    ),
};
