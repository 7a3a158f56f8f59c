/**
 * What the service for credits sends and gets. Amounts are in the main unit of the customer's currency: 50 means fifty
 * dirhams. Dates are texts, shown as they come.
 */

/** What an operation may move. The texts say so to the customer. */
export interface MoneyLimitData {
  minimum: number;
  /** The most that is accepted now. */
  available: number;
  limit: number;
  /** Goes into the events. */
  errorCode: string;
  minimumErrorMessage: string;
  availableErrorMessage: string;
  limitErrorMessage: string;
}

export interface MoneyBanner {
  imageUrl: string;
  /** A link; may be empty. */
  targetUrl: string;
}

/** Comes from GET transfer/config. */
export interface MoneyInfoData {
  totalBalance: number;
  /** The part of it that may be sent to others. */
  transferableBalance: number;
  limits: {
    send: MoneyLimitData;
    topup: MoneyLimitData;
    request: MoneyLimitData;
    maxMessageLen: number;
    maxPadDigits: number;
    /** How many recent recipients are wanted. */
    recentsCount: number;
  };
  banners: readonly MoneyBanner[];
  /** Explains the transferable balance. */
  tooltip: { image: string; imageTitle: string; content: readonly { title: string; description: string }[] };
  /** About transfers to somebody without an account. */
  invitation: { alert: string; title: string; description: string };
  /** Offered as one-tap choices; some come as texts. */
  prefilledAmounts: readonly (number | string)[];
  /** The merchant that the coffee link pays. */
  coffee: { name: string; email: string; customerCode: string };
}

/** The other party of a transfer or a request, handed from screen to screen. */
export interface MoneyRecipient {
  name: string;
  phoneNumber?: string | null;
  email?: string | null;
  /** Without one there is no account, and credits go by invitation. */
  customerCode?: string | null;
}

/** Comes from GET transfer/recent. */
export type MoneyRecentRecipient = Partial<MoneyRecipient>;

/** Goes to POST transfer/recipient: one of the two, and null for the other. */
export interface MoneyRecipientRequest {
  phoneNumber: string | null;
  email: string | null;
  /** The customer asks for credits. */
  isTransferRequest: boolean;
}

export interface MoneyRecipientData {
  /** With letters hidden. */
  maskedName?: string;
  /** None where nobody has an account with this number or address. */
  customerCode?: string | null;
}

/** Goes to POST transfer and transfer_invite. */
export interface MoneyTransferPayload {
  amount: number;
  /** The recipient's name, as the customer knows it. */
  mappedName: string;
  message: string;
  email?: string | null;
  phoneNumber?: string | null;
  customerCode?: string | null;
  /** What the transferable balance lacks; null where it covers the amount. */
  topupAmount: number | null;
  /** How the shortfall is paid. Never with an invitation. */
  paymentMethod?: string;
}

/** Goes to POST transfer_request/accept. */
export interface MoneyAcceptCreditsRequestPayload {
  transferRequestCode: string;
  /** What the transferable balance lacks; 0 where it covers the request. */
  topupAmount: number;
}

/** "VERIFICATION_REQUIRED", "SUCCESS" or "TOPUP_PENDING"; everything else is a failure. */
export interface MoneyTransferResult {
  status?: string;
  transferCode: string;
  /** Of the payment that covers the shortfall. */
  clientSecret?: string | null;
}

/** "SUCCESS", "PENDING", "TOPUP_PENDING", "VERIFICATION_REQUIRED"; everything else is a failure. */
export interface MoneyTransferStatusData {
  status?: string;
  transferCode?: string;
  /** The recipient's phone number or e-mail address. */
  contact?: string;
  amount?: number;
}

export interface MoneyTopupResult {
  topupCode: string;
  clientSecret: string;
}

/** "SUCCESS" or "PENDING"; everything else is a failure. */
export interface MoneyTopupStatusData {
  status?: string;
  topupCode?: string;
  amount?: number;
}

/** Goes to POST transfer_request. */
export type MoneyCreditsRequestPayload = Omit<MoneyTransferPayload, "topupAmount" | "paymentMethod">;

export interface MoneyCreditsRequestData {
  transferRequestCode: string;
  transferCode?: string | null;
  /** "sent" by the customer, or "received". Certain only in the history. */
  type?: string;
  /** A `MoneyRequestStatus`. */
  status?: string;
  date?: string;
  amount?: number;
  /** The other party's. */
  name?: string;
  contact?: string;
  message?: string;
}

export interface MoneyTransactionData {
  /** "sent", "received" or "topup". */
  type?: string;
  /** A `MoneyTransactionStatus`. */
  status?: string;
  date?: string;
  amount?: number;
  topupCode?: string;
  transferCode?: string;
  /** The other party's. */
  name?: string;
  contact?: string;
  message?: string;
}
