import { resettable } from "../../src/store/resettable";

interface MoneyLimitData {
  minimum: number;
  available: number;
  limit: number;
  errorCode: string;
  minimumErrorMessage: string;
  availableErrorMessage: string;
  limitErrorMessage: string;
}

export interface MoneyInfoState {
  isLoading: boolean;
  isSuccess: boolean;
  isError: boolean;
  errorMessage: string;
  totalBalance: number;
  transferableBalance: number;
  limits: {
    send: MoneyLimitData;
    topup: MoneyLimitData;
    request: MoneyLimitData;
    maxMessageLen: number;
    maxPadDigits: number;
    recentsCount: number;
  };
  banners: readonly { imageUrl: string; targetUrl: string }[];
  tooltip: { image: string; imageTitle: string; content: readonly { title: string; description: string }[] };
  invitation: { alert: string; description: string; title: string };
  prefilledAmounts: readonly (number | string)[];
  coffee: { name: string; email: string; customerCode: string };
}

declare module "../../src/store/AppState" {
  interface AppState {
    moneyInfo: MoneyInfoState;
  }
}

const noLimit: MoneyLimitData = {
  minimum: 0,
  available: 0,
  limit: 0,
  errorCode: "",
  minimumErrorMessage: "",
  availableErrorMessage: "",
  limitErrorMessage: "",
};

export const moneyInfoReducer = resettable<MoneyInfoState>({
  isLoading: false,
  isSuccess: false,
  isError: false,
  errorMessage: "",
  totalBalance: 0,
  transferableBalance: 0,
  limits: {
    send: noLimit,
    topup: noLimit,
    request: noLimit,
    maxMessageLen: 0,
    maxPadDigits: 0,
    recentsCount: 0,
  },
  banners: [],
  tooltip: { image: "", imageTitle: "", content: [] },
  invitation: { alert: "", description: "", title: "" },
  prefilledAmounts: [],
  coffee: { name: "", email: "", customerCode: "" },
});
