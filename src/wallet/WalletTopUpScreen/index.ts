export { WalletTopUpScreen as default, type WalletTopUpScreenProps } from "./WalletTopUpScreen";
