export { GiftCardVoucher, ground } from "./GiftCardVoucher";
