export type { FoodCheckoutNoteScreenProps } from "./FoodCheckoutNoteScreen";
export { FoodCheckoutNoteScreen as default } from "./FoodCheckoutNoteScreen";
