/*
 * Feeds the support's part of an order with fixed data for two gallery states, one with tickets
 * and one without.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { SupportTicketDetails } from "./SupportTicketDetails";

/**
 * The props that both states need but don't vary; creating a ticket does nothing here.
 */
const shared = { refCode: "NAE1", navigator: galleryNavigator(), onCreateTicket: () => undefined };

export default {
  title: "SupportTicketDetails",
  states: [
    {
      name: "With tickets",
      // The second ticket has no title and is closed, so both forms of a row are seen.
      render: () => (
        <SupportTicketDetails
          {...shared}
          supportTicketing={{
            viewRequestsText: "Your requests (2)",
            linkMessage: "Ask for help",
            tooltipMessage: "We answer within a day.",
            tickets: [
              { ticketNr: "T-1042", status: "open", statusText: "We're on it", title: "An item is missing" },
              { ticketNr: "T-1007", status: "closed", statusText: "Solved" },
            ],
          }}
        />
      ),
    },
    {
      name: "None yet",
      // No tickets means no toggle, and the link falls back on no text of its own.
      render: () => (
        <SupportTicketDetails
          {...shared}
          supportTicketing={{
            linkMessage: "Ask for help",
            warningMessage: "You can ask until 30 days after the delivery.",
          }}
        />
      ),
    },
  ],
} satisfies Story;
