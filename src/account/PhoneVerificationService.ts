import { ApiClient } from "../api/ApiClient";

/** Which number is to be proved, and for what. */
export interface VerifiedPhoneRequest {
  /** Dial code, area code and number, joined by hyphens. */
  phone: string;
  /** The number becomes the customer's own, not only that of an order or an address. */
  is_primary?: boolean;
  orderNr?: string;
  id_address?: string | number;
  /** One of `OTPLocations`. */
  location?: string;
}

export type VerifyMethod = "sms" | "ivr";

export interface SentCode {
  /** No code is needed: the number is known to be the customer's. */
  isPhoneVerified?: boolean;
  /** As the server writes it. */
  phone?: string;
  data?: {
    remaining_attempts?: number;
    /** What may be offered when the code doesn't come: a call, going on without, another message. */
    show_ivr?: boolean;
    show_skip?: boolean;
    show_sms?: boolean;
  } | null;
}

const path = "/_svc/customer-v1/customer/phone/verify";

export const PhoneVerificationService = {
  sendVerificationCode: (body: VerifiedPhoneRequest & { verify_method?: VerifyMethod }) =>
    ApiClient.post<SentCode>(path, body),
  verifyPhone: (body: VerifiedPhoneRequest & { code: string }) => ApiClient.put(path, body),
  getVerifiedPhones: () => ApiClient.get<{ data?: readonly string[] }>("_svc/customer-v1/customer/phones"),
};
