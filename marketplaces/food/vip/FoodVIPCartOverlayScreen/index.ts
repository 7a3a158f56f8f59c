export type { FoodVIPCartOverlayScreenProps } from "./FoodVIPCartOverlayScreen";
export { FoodVIPCartOverlayScreen as default } from "./FoodVIPCartOverlayScreen";
