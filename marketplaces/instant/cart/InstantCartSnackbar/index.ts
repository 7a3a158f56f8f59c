export { InstantCartSnackbar } from "./InstantCartSnackbar";
