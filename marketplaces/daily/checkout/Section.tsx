/*
 * Lays out one titled block of a screen: a head with the title and, at its end, an optional link,
 * then whatever children are given. The link sits inside the head, so one passed without a title
 * isn't drawn.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  /**
   * An empty string counts as no title, and the head is left out with its link.
   */
  title?: string;
  /** At the end of the title's line. */
  link?: { text?: string; onPress: () => void };
  children: ReactNode;
}

/** One matter of an order. */
export const Section = ({ title, link, children }: Props) => (
  <View style={styles.section}>
    {title ? (
      <View style={styles.head}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {link ? (
          <Touchable accessibilityLabel={`${title}: ${link.text ?? I18n.t("change")}`} onPress={link.onPress}>
            <Text allowFontScaling style={styles.link}>
              {link.text ?? I18n.t("change")}
            </Text>
          </Touchable>
        ) : null}
      </View>
    ) : null}
    {children}
  </View>
);

/**
 * A long title shrinks and wraps before it can push the link off the line. The thick lower border
 * is the band that parts one block from the next.
 */
const styles = StyleSheet.create({
  section: {
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 16,
    borderBottomWidth: 8,
    borderBottomColor: "$groceryWhiteLilacColor",
  },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  link: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
