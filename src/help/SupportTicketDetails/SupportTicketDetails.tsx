/*
 * Renders the support's part of an order: a button that unfolds the tickets, a button for a new
 * one, and optional hints. The texts come from the server's data, with translated ones standing in
 * for missing button titles. Only the folding is kept as state here. Pressing a ticket pushes its
 * details onto the current navigator, while a new ticket is filed in a modal, which carries
 * `onCreateTicket` along so that the order can react later.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Collapsible } from "../../kit/Collapsible";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { styles } from "./styles";

interface SupportTicket {
  ticketNr: string;
  /** "closed", or anything else while somebody is at it. */
  status?: string;
  /** The status in words. */
  statusText?: string;
  /** What it is about. */
  title?: string;
}

/** How an order stands with the support. */
export interface SupportTicketing {
  /** Opens and closes the list of tickets. */
  viewRequestsText?: string;
  /** The way to a new ticket. */
  linkMessage?: string;
  /**
   * Drawn below the buttons with a pointer. The pointer's style depends on the tickets, because
   * the link is the second button when there are some and the first when there are none.
   */
  tooltipMessage?: string;
  warningMessage?: string;
  refType?: string;
  /**
   * The list may be null and may hold nulls, so it is read through `present`.
   */
  tickets?: readonly (SupportTicket | null)[] | null;
}

export interface SupportTicketDetailsProps {
  supportTicketing: SupportTicketing;
  /** The order's number. */
  refCode: string;
  navigator: ScreenNavigator;
  /**
   * Called after a ticket was created: by the success screen's button, or by the filing screen if
   * the customer has left it before the answer came.
   */
  onCreateTicket: () => void;
}

/** The support's part of an order: what was asked already, and a way to ask more. */
export function SupportTicketDetails(props: SupportTicketDetailsProps) {
  const { supportTicketing, refCode, navigator, onCreateTicket } = props;
  const { viewRequestsText, linkMessage, tooltipMessage, warningMessage } = supportTicketing;
  // The default fills in for a missing type only; an empty string would be passed on as it is.
  const { refType = "order" } = supportTicketing;
  const tickets = present(supportTicketing.tickets);
  // Starts folded. The toggle is rendered only when there are tickets, so an empty list can't be
  // unfolded.
  const [isCollapsed, setCollapsed] = useState(true);

  const fileTicket = () =>
    void navigator.showModal({
      screen: "zarn.SupportTicketFileScreen",
      passProps: { refType, refCode, onCreateTicket },
    });
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {tickets.length > 0 ? (
          <Button
            title={viewRequestsText || I18n.t("support_ticket_requests")}
            accessibilityState={{ expanded: !isCollapsed }}
            onPress={() => setCollapsed(!isCollapsed)}
            style={styles.headerButton}
            textStyle={styles.requests}
          />
        ) : null}
        <Button
          title={linkMessage || I18n.t("support_ticket_new")}
          onPress={fileTicket}
          style={styles.headerButton}
          textStyle={styles.link}
        />
      </View>
      {tooltipMessage ? (
        <View>
          <View style={[styles.pointer, tickets.length > 0 ? styles.pointerAtEnd : styles.pointerAtStart]} />
          <Text allowFontScaling style={styles.tooltip}>
            {tooltipMessage}
          </Text>
        </View>
      ) : null}
      <Collapsible isCollapsed={isCollapsed}>
        {tickets.map((ticket) => (
          <TicketRow key={ticket.ticketNr} ticket={ticket} navigator={navigator} />
        ))}
      </Collapsible>
      {warningMessage ? (
        <Text allowFontScaling style={styles.warning}>
          {warningMessage}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * One line of the list. It hands on only the ticket's number, and the details screen loads the
 * rest itself.
 */
function TicketRow({ ticket, navigator }: { ticket: SupportTicket; navigator: ScreenNavigator }) {
  // Without `statusText` the raw status is shown, so "open" alone reads "open". The closed style
  // compares `status` and not the text, so it also works when the words are translated.
  const { ticketNr, status, statusText = status, title } = ticket;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() =>
        void navigator.push({ screen: "zarn.SupportTicketDetailsScreen", passProps: { ticketNr } })
      }
      style={styles.ticket}
    >
      <View style={styles.ticketTexts}>
        <Text allowFontScaling style={styles.ticketNumber}>
          {leftToRight(ticketNr)}
        </Text>
        {title ? (
          <Text allowFontScaling style={styles.ticketTitle}>
            {title}
          </Text>
        ) : null}
      </View>
      {statusText ? (
        <Text allowFontScaling style={[styles.status, status === "closed" && styles.closed]}>
          {statusText}
        </Text>
      ) : null}
    </Touchable>
  );
}
