import type { CustomerMembership } from "../account/CustomerLoyalty";

/** What events about the membership say of the customer. */
export const membershipParams = (membership: CustomerMembership | undefined) => ({
  is_loyalty: membership?.isLoyalCustomer ? 1 : 0,
  plan_code: membership?.planCode || "",
  is_trial: membership?.onTrialPeriod ? 1 : 0,
});
