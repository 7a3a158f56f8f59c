/*
 * Puts a title, marked as a header for screen readers, above the fields and buttons of an overlay,
 * with the same spacing between them.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** What an overlay of the profile asks for. */
export const OverlayForm = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.form}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The bottom padding adds 16 to the safe area: an inset of 34 makes 50, which keeps the last
 * control clear of the screen's edge.
 */
const styles = StyleSheet.create({
  form: {
    gap: HTSpacing.level6,
    paddingHorizontal: HTSpacing.level8,
    paddingTop: HTSpacing.level10,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  title: {
    marginBottom: HTSpacing.level4,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level10,
    fontWeight: "bold",
  },
});
