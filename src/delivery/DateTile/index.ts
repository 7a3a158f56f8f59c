export { DateTile } from "./DateTile";
