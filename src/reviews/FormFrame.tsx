/*
 * Lays out a form as a scrolling part, with an optional heading above the fields, and an optional
 * footer below it. The footer stands outside the `ScrollView`, so it does not scroll away with the
 * fields. Taps that a child handles work while the keyboard is up, so a button needs no second
 * press.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SafeArea } from "../device/SafeArea";
import { ScrollView } from "../kit/ScrollView";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  /** Where the bar has none. */
  title?: string;
  /**
   * Direct children are set apart by the gap of the content style.
   */
  children: ReactNode;
  /** What sends the form; it stays in sight. */
  footer?: ReactNode;
}

/** A form that moves clear of the keyboard. */
export const FormFrame = ({ title, children, footer }: Props) => (
  <>
    <ScrollView
      offsetHeader="none"
      isKeyboardAware
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {children}
    </ScrollView>
    {footer ? <View style={styles.footer}>{footer}</View> : null}
  </>
);

const styles = StyleSheet.create({
  content: { gap: 18, padding: "$edgeSpacing", paddingBottom: 32 },
  title: { fontSize: 20, fontWeight: "bold" },
  footer: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: "$edgeSpacing",
    // Worked out by a function and not on loading the module; without a safe area to keep clear
    // of, the space is 10, as above the footer.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 10),
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
});
