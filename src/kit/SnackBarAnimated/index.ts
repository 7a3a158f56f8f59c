export { SnackBarAnimated } from "./SnackBarAnimated";
