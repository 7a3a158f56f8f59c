export { Seller, type SellerProps } from "./Seller";
