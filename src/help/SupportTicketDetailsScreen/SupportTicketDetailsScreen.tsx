/*
 * Loads one ticket by its number and shows it read-only. `useAPI` runs `loadTicket`, and
 * `FeedbackView` gets the state and message together with a button that reloads. Once there is a
 * ticket, `Ticket` lays it out in sections and leaves out those for which the answer holds
 * nothing. The number comes from the screen's props throughout, both for the request and for the
 * heading.
 */
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { OrderItem } from "../../orders/OrderItem";
import { StyleSheet } from "../../theme/StyleSheet";
import { isRecord } from "../../utils/isRecord";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { withoutNulls } from "../../utils/withoutNulls";
import { type TicketData, TicketService } from "../TicketService";

export interface SupportTicketDetailsScreenProps extends ScreenProps {
  /**
   * The only thing the screen must be given; everything else is fetched with it.
   */
  ticketNr: string;
}

/**
 * Declared outside the component so that it stays the same function from one render to the next.
 */
const loadTicket = async (ticketNr: string) => {
  const { data } = await TicketService.getTicketDetails(ticketNr);
  // An answer that is no record, such as an empty body, counts as a failed load and not as a
  // ticket without fields.
  if (!isRecord(data)) throw new Error("The answer holds no ticket");
  // Only the outer shape has been checked. `TicketData` allows a field to be absent but not null,
  // which is why the nulls are taken out before the type is claimed.
  return { data: withoutNulls<TicketData>(data) };
};

/** A ticket that the customer has filed, and how it stands. */
export const SupportTicketDetailsScreen: ScreenComponent<SupportTicketDetailsScreenProps> = (props) => {
  // The fourth value isn't used here. `ticket` can still be undefined by its type, so it is
  // checked again before `Ticket` is rendered.
  const [ticket, state, message, , reload] = useAPI(loadTicket, props.ticketNr);
  return (
    <FeedbackView state={state} errorView={{ message, buttonAction: () => void reload() }}>
      {() => (ticket ? <Ticket ticket={ticket} ticketNr={props.ticketNr} /> : null)}
    </FeedbackView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
SupportTicketDetailsScreen.options = () => ({
  topBar: { title: { text: I18n.t("support_ticket_details") } },
});

/**
 * Takes the number separately because `ticketNr` is optional in `TicketData`, while the screen's
 * own prop is always there.
 */
function Ticket({ ticket, ticketNr }: { ticket: TicketData; ticketNr: string }) {
  // `status` is text for the customer and is never compared; `isClosed` alone decides the pill's
  // colour. Without a status there is no pill, even for a closed ticket.
  const { status, isClosed, slaMsg, issueName, subIssueName, additionalNote } = ticket;
  // An absent list becomes an empty one, and its section is left out. The rows are keyed by index,
  // which works as long as this screen neither sorts nor removes items. Of three items, the one at
  // index 2 gets `lastItem` and loses its bottom border.
  const items = present(ticket.items);
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("ticket_ID")} {leftToRight(ticketNr)}
          </Text>
          {status ? <Text style={[styles.pill, isClosed && styles.closedPill]}>{status}</Text> : null}
        </View>
        <Text allowFontScaling style={styles.muted}>
          {formatDate(ticket.createdAt)}
        </Text>
        {slaMsg ? (
          <Text allowFontScaling style={styles.muted}>
            {slaMsg}
          </Text>
        ) : null}
      </View>
      <View style={styles.section}>
        <Text allowFontScaling accessibilityRole="header" style={styles.label}>
          {I18n.t("support_ticket_issue")}
        </Text>
        <View style={styles.issue}>
          <Text allowFontScaling>{issueName}</Text>
          {subIssueName ? (
            <Text allowFontScaling style={styles.bold}>
              {subIssueName}
            </Text>
          ) : null}
        </View>
      </View>
      {additionalNote ? (
        <View style={styles.section}>
          <Text allowFontScaling accessibilityRole="header" style={styles.label}>
            {I18n.t("support_ticket_note")}
          </Text>
          <Text allowFontScaling style={styles.note}>
            {additionalNote}
          </Text>
        </View>
      ) : null}
      {items.length > 0 ? (
        <View style={styles.section}>
          <Text allowFontScaling accessibilityRole="header" style={styles.label}>
            {I18n.t("support_ticket_items")}
          </Text>
          {items.map((item, index) => (
            <OrderItem
              key={index}
              item={item}
              isClickable={false}
              showDeliveryTime={false}
              style={[styles.item, index === items.length - 1 && styles.lastItem]}
            />
          ))}
        </View>
      ) : null}
    </ScrollView>
  );
}

/**
 * `closedPill` and `lastItem` override single values, so they must come after the base style in an
 * array. The pill needs `overflow: "hidden"` because iOS doesn't otherwise clip a text's
 * background to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$ghostWhiteColor" },
  section: { gap: 4, marginBottom: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: "hidden",
    fontSize: 12,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$zarnSystemOrange",
  },
  closedPill: { backgroundColor: "$greenColor" },
  muted: { fontSize: 13, lineHeight: 19, color: "$charcoalGreyColor" },
  label: { marginBottom: 4, fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  issue: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: "$lightBlueColor" },
  bold: { fontWeight: "bold" },
  note: { fontSize: 14, lineHeight: 21 },
  item: { paddingHorizontal: 0 },
  lastItem: { borderBottomWidth: 0 },
});
