export { StarsRating } from "./StarsRating";
