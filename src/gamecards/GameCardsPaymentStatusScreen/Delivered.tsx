/*
 * Shows a successful order: the ticket with the heading inside it, then the facts, the resend and
 * invoice buttons, and last the children. The parent passes its way on as children, so this part
 * needn't know how the payment flow is left.
 */
import type { ReactNode } from "react";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { InvoiceButton } from "../InvoiceButton";
import { OrderFacts } from "../OrderFacts";
import { Ticket } from "../Ticket";
import { useResend } from "../useResend";
import { type GameCardOrder, wire } from "../wire";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  order: GameCardOrder;
  /** The way on. */
  children: ReactNode;
}

/** The codes, first of all. */
export function Delivered({ navigator, order, children }: Props) {
  // The notice is rendered after the ScrollView and not in it, so it doesn't scroll away with the
  // content. That is why a fragment wraps the two.
  const { resend, notice } = useResend();
  return (
    <>
      <ScrollView offsetHeader="statusbar" style={styles.screen} contentContainerStyle={styles.content}>
        <Ticket navigator={navigator} order={order}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("gm_c_order_success")}
          </Text>
        </Ticket>
        <OrderFacts order={order} />
        <PrimaryButton title={I18n.t("gm_c_resend_email")} isOutlined onPress={() => resend(order.orderNr)} />
        <InvoiceButton navigator={navigator} address={wire.invoiceOf(order)} />
        {children}
      </ScrollView>
      {notice}
    </>
  );
}
