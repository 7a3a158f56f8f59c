export { RatingField } from "./RatingField";
