/*
 * Draws the cost part of an order's summary as sections of rows, each row with a title, an
 * optional message and an amount. The texts go to HtmlView because they carry mark-up, and a
 * section without entries shows no rows.
 */
import { View } from "react-native";
import { HtmlView } from "../../kit/HtmlView";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { OrderSummaryData } from "../OrderSummaryData";
import { styles } from "./styles";

/**
 * Both the invoice and its list of sections may be missing, so NonNullable strips that twice
 * before the type of one section can be read.
 */
type Section = NonNullable<NonNullable<OrderSummaryData["invoice"]>["sections"]>[number];

/** What the order cost, in the server's words. */
export const Invoice = ({ sections }: { sections: readonly Section[] }) =>
  sections.map((section, place) => (
    <View key={`${section.title} ${place}`} style={styles.section}>
      {section.title ? <HtmlView value={section.title} stylesheet={heading} /> : null}
      {present(section.entries).map(({ title, message, amount }, index) => (
        <View key={`${title} ${index}`} style={styles.entry}>
          <View style={styles.texts}>
            <HtmlView value={title} />
            {message ? <HtmlView value={message} stylesheet={small} /> : null}
          </View>
          <HtmlView value={amount} />
        </View>
      ))}
    </View>
  ));

/**
 * Invoice above may use these two constants, as it reads them on render, after the module has been
 * set up.
 */
const heading = StyleSheet.create({ p: { fontSize: 16, fontWeight: "bold" } });
const small = StyleSheet.create({ p: { fontSize: 12, color: "$grayColor" } });
