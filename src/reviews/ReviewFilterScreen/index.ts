export { ReviewFilterScreen as default, type ReviewFilterScreenProps } from "./ReviewFilterScreen";
