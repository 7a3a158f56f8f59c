/*
 * Fills its place with a looping animation of dots, and tells screen readers that something is
 * loading. The animation's data is built once and shared, while the view that plays it comes from
 * the platform.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { dots } from "../../../../src/theme/animations/scenes";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors } from "../../theme/tokens";

/**
 * Built when the module loads, not on each render.
 */
const source = dots("Loading", [HTColors.primary, "#FF8A52", "#FFC4A6"]);

/** Stands where a screen's first answer will be. */
export function HTLoader({ style }: { style?: StyleProp<ViewStyle> }) {
  // Read while rendering, so the platform's views needn't be there at import.
  const { VectorAnimation } = platform.views;
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={I18n.t("loading")}
      style={[styles.container, style]}
    >
      <VectorAnimation autoPlay loop source={source} style={styles.animation} />
    </View>
  );
}

/**
 * The caller's style follows container and can shrink it, as HTModuleWrapper does. The animation
 * takes 0.1875 of the screen's width, 75 on one 400 wide.
 */
const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    width: "100%",
    height: "100%",
    backgroundColor: HTColors.white,
  },
  animation: { width: "0.1875 * $screenWidth", height: "0.1875 * $screenWidth" },
});
