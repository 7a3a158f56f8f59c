export { FilterRatingScreen, FilterRatingScreen as default } from "./FilterRatingScreen";
