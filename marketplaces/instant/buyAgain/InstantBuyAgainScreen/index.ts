export { InstantBuyAgainScreen as default, type InstantBuyAgainScreenProps } from "./InstantBuyAgainScreen";
