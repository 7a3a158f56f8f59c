export { InstantGiftingScreen as default, type InstantGiftingScreenProps } from "./InstantGiftingScreen";
