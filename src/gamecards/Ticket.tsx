/*
 * Draws an order as one ticket: the caller's content on top, then a CodeComponent for each card.
 * An order without cards shows the upper part alone. Cards without a serial code are keyed by
 * position.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { CodeComponent } from "./CodeComponent";
import { type GameCardOrder, wire } from "./wire";

interface Props {
  navigator: ScreenNavigator;
  order: GameCardOrder;
  /** Its upper end; the codes hang below, each behind a perforation. */
  children: ReactNode;
}

/** The codes of an order. */
export const Ticket = ({ navigator, order, children }: Props) => (
  <View style={styles.ticket}>
    {children}
    {wire.cardsIn(order).map((card, index) => (
      <CodeComponent key={card.serialCode || index} navigator={navigator} card={card} />
    ))}
  </View>
);

/**
 * Hiding the overflow cuts the children off at the rounded corners.
 */
const styles = StyleSheet.create({
  ticket: { borderRadius: 12, overflow: "hidden", backgroundColor: "$whiteColor" },
});
