import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { showMessage } from "./showMessage";

/** `showMessage` for what has little more than a text and a title. */
export function showFeedBack(
  navigator: ScreenNavigator | null | undefined,
  msg?: string,
  title?: string,
  action?: () => void,
  buttonText?: string,
  onDismiss?: () => void,
  cancelBtnTitle?: string,
  cancelAction?: () => void,
): void {
  showMessage(navigator, { msg, title, action, buttonText, onDismiss, cancelBtnTitle, cancelAction });
}
