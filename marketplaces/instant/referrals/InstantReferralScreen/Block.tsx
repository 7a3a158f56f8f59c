import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of the programme's page, on a ground of its own: the page may have any colour. */
export const Block = ({ title, style, children }: Props) => (
  <View style={[styles.block, style]}>
    {title ? (
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 14, backgroundColor: "$whiteColor" },
  title: { marginVertical: 8, fontSize: 17, fontWeight: "bold", color: "$instantCTAColor" },
});
