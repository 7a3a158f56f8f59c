export { HTCheckoutScreen as default, type HTCheckoutScreenProps } from "./HTCheckoutScreen";
