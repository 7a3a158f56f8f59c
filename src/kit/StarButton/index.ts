export { StarButton } from "./StarButton";
