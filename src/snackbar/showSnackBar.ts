import { appStore } from "../store/appStore";
import { SnackBarActions } from "./snackBar";

const SHOWN_FOR = 3000;

/** Shows the snack bar for three seconds. A later one stays until its own time is over. */
export function showSnackBar(...content: Parameters<typeof SnackBarActions.show>): void {
  appStore.dispatch(SnackBarActions.show(...content));
  setTimeout(() => appStore.dispatch(SnackBarActions.hide()), SHOWN_FOR);
}
