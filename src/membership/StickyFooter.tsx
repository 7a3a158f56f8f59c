import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { SafeArea } from "../device/SafeArea";
import { StyleSheet } from "../theme/StyleSheet";

/** What a screen of the membership wants to be pressed, always in reach. Large texts leave half to the page. */
export const StickyFooter = ({ children }: { children: ReactNode }) => (
  <ScrollView style={styles.footer} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  footer: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: "0.5 * $screenHeight",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -4px 12px rgba(27, 36, 64, 0.12)",
  },
  content: {
    gap: 10,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
});
