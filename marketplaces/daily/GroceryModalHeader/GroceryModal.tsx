import type { ReactNode } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { GroceryModalHeader, type GroceryModalHeaderProps } from "./GroceryModalHeader";

interface Props extends GroceryModalHeaderProps {
  children: ReactNode;
}

/** A modal of the grocery marketplace: its header, and white ground for the rest. */
export const GroceryModal = ({ children, ...header }: Props) => (
  <View style={styles.modal}>
    <GroceryModalHeader {...header} />
    <View style={styles.body}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  modal: { flex: 1 },
  /** Reaches a little under the header, so that nothing shines through between them. */
  body: { flex: 1, marginTop: -1, paddingTop: 1, zIndex: -1, backgroundColor: "$whiteColor" },
});
