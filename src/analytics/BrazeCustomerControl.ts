import { platform } from "../../platform";

const CUSTOMER_MAPPING = "@ZarnAppStore:isBrazeCustomerMappingDone";
const USER_ALIAS = "@ZarnAppStore:isBrazeUserAliasSet";

const isSet = (key: string): Promise<boolean> =>
  platform.storage.getItem(key).then(
    (value) => value === "YES",
    () => false,
  );
const set = (key: string): Promise<void> => platform.storage.setItem(key, "YES").catch(() => undefined);

/** What the customer-messaging service needs to be told only once per install. */
export const BrazeCustomerControl = {
  isBrazeCustomerMappingDone: () => isSet(CUSTOMER_MAPPING),
  setCustomerMappingDone: () => set(CUSTOMER_MAPPING),
  isBrazeUserAliasSet: () => isSet(USER_ALIAS),
  setBrazeUserAliasDone: () => set(USER_ALIAS),
};
