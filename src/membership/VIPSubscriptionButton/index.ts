export { VIPSubscriptionButton, type VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";
