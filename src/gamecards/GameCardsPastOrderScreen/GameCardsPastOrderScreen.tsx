/*
 * Shows an order that it is given whole through its props, so it loads nothing itself. Ticket,
 * facts and invoice button read the same order, with the facts placed inside the ticket.
 */
import { I18n } from "../../i18n/I18n";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { creamOptions } from "../creamOptions";
import { InvoiceButton } from "../InvoiceButton";
import { OrderFacts } from "../OrderFacts";
import { Ticket } from "../Ticket";
import { type GameCardOrder, wire } from "../wire";

export interface GameCardsPastOrderScreenProps extends ScreenProps {
  orderData: GameCardOrder;
}

/** An order of the past, with the codes that came of it. */
export const GameCardsPastOrderScreen: ScreenComponent<GameCardsPastOrderScreenProps> = ({
  navigator,
  orderData,
}) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <Ticket navigator={navigator} order={orderData}>
      <OrderFacts order={orderData} />
    </Ticket>
    <InvoiceButton navigator={navigator} address={wire.invoiceOf(orderData)} />
  </ScrollView>
);

// Translated when the options are asked for, so the title follows the language of that moment.
GameCardsPastOrderScreen.options = () => creamOptions(I18n.t("gm_c_past_order_screen_title"));

/**
 * The bottom padding overrides the general one and keeps the invoice button clear of the safe
 * area.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  content: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
});
