/*
 * Shows that a page failed, with a button to try again. It keeps no state of its own: `onRetry`
 * has to start the next try, and the parent has to take this view away.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export function PageError({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.error}>
      <Image source={ThemeManager.icons.loadingError()} style={styles.errorIcon} />
      <Text style={styles.errorText}>{I18n.t("webview_failed")}</Text>
      <Button title={I18n.t("retry")} onPress={onRetry} style={styles.retry} textStyle={styles.retryText} />
    </View>
  );
}
