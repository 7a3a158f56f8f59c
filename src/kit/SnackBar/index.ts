export { SnackBar, type SnackBarProps } from "./SnackBar";
