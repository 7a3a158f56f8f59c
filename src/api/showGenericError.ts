/*
 * Shows a message in a native alert under one translated title.
 */
import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";

export function showGenericError(message: string): void {
  Alert.alert(I18n.t("generic_error_title"), message);
}
