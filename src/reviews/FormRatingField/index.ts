export { FormRatingField } from "./FormRatingField";
