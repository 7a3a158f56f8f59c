export { RatingSlider, ratingBounds } from "./RatingSlider";
