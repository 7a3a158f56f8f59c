export type { VIPSubscriptionScreenProps } from "./VIPSubscriptionScreen";
export { VIPSubscriptionScreen as default } from "./VIPSubscriptionScreen";
