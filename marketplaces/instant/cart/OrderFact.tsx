/*
 * Lays out a small icon and a grey heading in one row, with whatever the caller nests below them.
 * It holds no state and loads nothing, so a spinner or a "not found" text is the caller's to pass
 * in, as `InstantShippingAddress` does.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import type { PictureSource } from "../../../src/theme/Icons";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  icon: PictureSource;
  title: string;
  children?: ReactNode;
}

/** Something that is settled about an order, under its name. */
export const OrderFact = ({ icon, title, children }: Props) => (
  <View style={styles.fact}>
    <View style={styles.head}>
      <Image source={icon} style={styles.icon} />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  fact: { gap: 8 },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 17, height: 17 },
  title: { fontSize: 14, color: "$instantGrayColor" },
});
