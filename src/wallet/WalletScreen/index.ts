export { WalletScreen as default } from "./WalletScreen";
