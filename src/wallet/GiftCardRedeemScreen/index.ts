export { GiftCardRedeemScreen as default, type GiftCardRedeemScreenProps } from "./GiftCardRedeemScreen";
