/*
 * Fills the place of the wheel's content when something has failed, with a picture, a title, a
 * message and, if the caller can try again, a button. The caller decides what a retry means; this
 * component only reports the press and passes it on.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { SpinTheWheelButton } from "../SpinTheWheelButton";

interface Props {
  /**
   * An empty title or message counts as missing, since `||` puts the general wording in its place.
   */
  title?: string;
  message?: string;
  /**
   * Without it the button is left out altogether.
   */
  onRetry?: () => void;
  trackingParams?: Record<string, string>;
}

export function SpinTheWheelError({ title, message, onRetry, trackingParams }: Props) {
  const retry = () => {
    // The press is reported first, so it is counted even if `onRetry` throws.
    AnalyticsZAT.track("stw_retry", trackingParams);
    onRetry?.();
  };
  return (
    <View style={styles.container}>
      <Image source={ThemeManager.images.stwError()} style={styles.picture} />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title || I18n.t("common_something_went_wrong")}
      </Text>
      <Text allowFontScaling style={styles.message}>
        {message || I18n.t("common_request_failed")}
      </Text>
      {onRetry ? (
        <SpinTheWheelButton
          title={I18n.t("stw_retry")}
          onPress={retry}
          renderBefore={() => <Image source={ThemeManager.icons.stwRetry()} style={styles.icon} />}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center", padding: 32 },
  picture: { width: 120, height: 120 },
  title: { marginTop: 16, fontSize: 20, fontWeight: "bold", textAlign: "center" },
  message: { marginTop: 8, fontSize: 16, textAlign: "center" },
  button: { marginTop: 24 },
  icon: { width: 20, height: 20 },
});
