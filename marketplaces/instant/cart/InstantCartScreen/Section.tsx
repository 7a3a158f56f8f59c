/*
 * The common frame of the cart's sections: a head with the title and perhaps a link, and the
 * content below. It holds no state; the caller decides what the link does and whether the content
 * keeps its side padding.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * The link hangs on its text: without one, no button is drawn, even if a picture is given. With a
 * picture the text is still used, for the label read aloud, as in "Payment: Change".
 */
interface Props {
  title: string;
  /** At the end of the title's line. The address of a picture takes the place of its text. */
  link?: { text: string | undefined; picture?: string; onPress: () => void };
  /** Reaches from edge to edge. */
  isWide?: boolean;
  children: ReactNode;
}

/** One matter of the cart. */
export const Section = ({ title, link, isWide, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {link?.text ? (
        <Touchable accessibilityLabel={`${title}: ${link.text}`} onPress={link.onPress}>
          {link.picture ? (
            <StaticImage url={link.picture} width={22} />
          ) : (
            <Text allowFontScaling style={styles.link}>
              {link.text}
            </Text>
          )}
        </Touchable>
      ) : null}
    </View>
    <View style={!isWide && styles.content}>{children}</View>
  </View>
);

/**
 * The head has its own side padding, so the title stays inset when isWide takes the padding from
 * the content.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 8, paddingVertical: 16, backgroundColor: "$whiteColor" },
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$instantCTAColor" },
  link: { fontSize: 14, fontWeight: "bold", color: "$instantPrimaryColor" },
  content: { paddingHorizontal: "$edgeSpacing" },
});
