/*
 * Stacks the theme's error icon, the caller's message and a retry button in a centred column. It
 * keeps no state: a press only calls onRetry, and the caller has to take the message away when
 * loading starts again.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import { Image } from "../Image";
import { Text } from "../Text";

interface Props {
  /**
   * Shown as it stands, so it must arrive translated; only the button's title is looked up here.
   */
  error: string;
  onRetry: () => void;
  /**
   * Comes after the container's own style and can therefore override its padding and alignment.
   */
  style?: StyleProp<ViewStyle>;
}

/** Ends a list whose next page did not come. */
export function InfiniteScrollErrorMessage({ error, onRetry, style }: Props) {
  return (
    <View accessibilityRole="alert" style={[styles.container, style]}>
      <Image source={ThemeManager.icons.loadingError()} />
      <Text allowFontScaling style={styles.error}>
        {error}
      </Text>
      <Button
        title={I18n.t("retry").toUpperCase()}
        onPress={onRetry}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", paddingVertical: 10 },
  error: { marginTop: 7, marginBottom: 10, textAlign: "center" },
  button: {
    marginHorizontal: "$edgeSpacing",
    paddingHorizontal: 30,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    backgroundColor: "$whiteColor",
  },
  buttonText: { fontWeight: "bold" },
});
