import { storedFlag } from "../utils/storedFlag";

const customerMapping = storedFlag("@ZarnAppStore:isBrazeCustomerMappingDone");
const userAlias = storedFlag("@ZarnAppStore:isBrazeUserAliasSet");

/** What the customer-messaging service needs to be told only once per install. */
export const BrazeCustomerControl = {
  isBrazeCustomerMappingDone: customerMapping.read,
  setCustomerMappingDone: customerMapping.set,
  isBrazeUserAliasSet: userAlias.read,
  setBrazeUserAliasDone: userAlias.set,
};
