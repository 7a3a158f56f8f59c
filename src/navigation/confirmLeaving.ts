/*
 * Shows a native alert with two choices: leaving pops the screen through the given navigator,
 * cancelling just closes the alert and keeps the form.
 */
import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";
import type { ScreenNavigator } from "./ScreenNavigator";

/** Asks before a form with unsaved changes is left. */
export function confirmLeaving(navigator: ScreenNavigator): void {
  Alert.alert(I18n.t("unsaved_review_changes_title"), I18n.t("unsaved_review_changes_message"), [
    { text: I18n.t("alert_leave"), style: "destructive", onPress: () => void navigator.pop() },
    { text: I18n.t("alert_cancel"), style: "cancel" },
  ]);
}
