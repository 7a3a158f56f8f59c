export { GiftMessages, type GiftMessagesProps } from "./GiftMessages";
