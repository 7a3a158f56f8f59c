/*
 * Draws one card of the checkout page: a title with whatever the caller puts beside it, above the
 * children. Being disabled is shown and announced here but not enforced: the header fades and the
 * group is marked `aria-disabled`, while children go on taking presses unless their caller
 * disables them too.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface SectionProps {
  /**
   * Without a title the whole header is left out, and `renderEnd` isn't called either.
   */
  title?: string;
  /** Beside the title. */
  renderEnd?: () => ReactNode;
  /** Nothing in it can be chosen for now. */
  isDisabled?: boolean;
  children: ReactNode;
}

/** One matter of the checkout, on a card of its own. */
export const Section = ({ title, renderEnd, isDisabled = false, children }: SectionProps) => (
  <View role="group" aria-disabled={isDisabled} style={styles.section}>
    {title ? (
      <View style={[styles.header, isDisabled && styles.faded]}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {renderEnd?.()}
      </View>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingVertical: 18, backgroundColor: "$whiteColor" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  faded: { opacity: 0.3 },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$foodChineseBlack" },
});
