export { SellerScreen, SellerScreen as default, type SellerScreenProps } from "./SellerScreen";
