import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  /** "Continue" where it leads to another step. */
  title?: string;
  disabled?: boolean;
  /** While it is disabled; else it is only faint then. */
  isGreyed?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** Lies over the lower edge of a step of an order's change. */
export const ContinueButton = ({ title, disabled, isGreyed, isLoading, onPress }: Props) => (
  <View style={styles.place}>
    <Button
      title={title ?? I18n.t("continue")}
      disabled={disabled}
      isLoading={isLoading}
      loaderColor="white"
      onPress={onPress}
      renderAfter={() =>
        title || isLoading ? null : (
          <Image source={ThemeManager.icons.groceryArrowRightLong()} style={styles.arrow} />
        )
      }
      style={[styles.button, disabled && (isGreyed ? styles.grey : styles.faint)]}
      textStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  /** Solid, so that what scrolls below ends at its edge. */
  place: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + $edgeSpacing",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    height: 45,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  faint: { opacity: 0.5 },
  grey: { backgroundColor: "$grayColor" },
  text: { fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 20, height: 20, tintColor: "$whiteColor" },
});
