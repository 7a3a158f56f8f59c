import type { MoneyInfoData, MoneyRecipientData, MoneyRecipientRequest } from "./MoneyData";
import { creditsApi } from "./moneyHttpClient";
import type { MoneyFaqs, MoneyRecents } from "./wire";

export const MoneyService = {
  /** Balances, limits and what the home shows. Guests may ask, too. */
  getInfo: () => creditsApi.get<Partial<MoneyInfoData>>("/transfer/config"),
  getRecents: (count: number) => creditsApi.get<MoneyRecents>(`/transfer/recent?count=${count}`),
  /** Whose number or address it is. */
  getUser: (recipient: MoneyRecipientRequest) =>
    creditsApi.post<MoneyRecipientData>("/transfer/recipient", recipient),
  getFaqs: () => creditsApi.get<MoneyFaqs>("/p2p/faq"),
};
