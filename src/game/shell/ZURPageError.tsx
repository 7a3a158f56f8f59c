/*
 * Shows a failed load as a picture, two texts and a retry button. Unlike `ZURError` it builds on
 * the `Text` and `Button` of the kit, so the game's base text style and the rules of `ZURButton`
 * don't apply here. A change to the look of one has to be made in the other as well.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  title?: string;
  message?: string;
  /**
   * Handed to the button as it is, also when it is undefined.
   */
  onRetry?: () => void;
}

/** The same as `ZURError` for pages with a `ZURPageHeader`; empty texts stay empty. */
export function ZURPageError(props: Props) {
  // Defaults of a destructuring stand in for undefined only. With `title=""` the heading is
  // therefore empty, where `ZURError` would fall back to the general text.
  const { title = I18n.t("common_something_went_wrong"), message = I18n.t("common_request_failed") } = props;
  return (
    <View style={styles.place}>
      <Image source={ThemeManager.images.zurError()} style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text accessibilityLiveRegion="polite" style={styles.message}>
        {message}
      </Text>
      <Button
        title={I18n.t("retry")}
        onPress={props.onRetry}
        style={styles.retry}
        textStyle={styles.retryText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24 },
  picture: { width: 96, height: 96, marginBottom: 16 },
  title: { fontSize: 22, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  message: { marginTop: 8, fontSize: 12, color: "$whiteColor" },
  retry: {
    alignSelf: "center",
    justifyContent: "center",
    height: 32,
    marginTop: 20,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: "$yellowColor",
  },
  retryText: { fontSize: 13, fontWeight: "600", color: "$charcoalGreyColor" },
});
