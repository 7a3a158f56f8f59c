import type { MoneyRecentRecipient } from "./MoneyData";

/** Whom credits go to, or are asked of, as requests say it: what isn't known of somebody is null. */
export const addressOf = ({ name, email, phoneNumber, customerCode }: MoneyRecentRecipient) => ({
  mappedName: name ?? "",
  email: email ?? null,
  phoneNumber: phoneNumber ?? null,
  customerCode,
});
