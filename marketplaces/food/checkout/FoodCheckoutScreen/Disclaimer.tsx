/*
 * Shows the restaurant's message in a coloured box among the parts of the checkout, and takes no
 * space when there is none.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** What the restaurant wants to have said before an order. */
export function Disclaimer({ checkout }: CheckoutPartProps) {
  const { disclaimerMessage } = useCheckoutState(checkout).restaurantData.restaurant;
  // An empty message counts as none, so no empty box with its padding and bottom margin is left
  // behind.
  if (!disclaimerMessage) return null;
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{disclaimerMessage}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 10, padding: "$edgeSpacing", backgroundColor: "$lightOrangeColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
});
