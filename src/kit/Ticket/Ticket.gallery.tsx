/*
 * Shows the ticket as a small dashed code and as a wide card.
 */
import type { Story } from "../gallery";
import { Text } from "../Text";
import { Ticket } from "./Ticket";

export default {
  title: "Ticket",
  states: [
    {
      name: "Code",
      render: () => (
        <Ticket notch={10} isDashed style={{ alignSelf: "flex-start", padding: 10 }}>
          <Text>HELLO10</Text>
        </Ticket>
      ),
    },
    {
      name: "Card",
      // The notches' offset grows with both sizes: 18 / 2 + 2 = 11 here, 10 / 2 + 1 = 6 above.
      render: () => (
        <Ticket notch={18} borderWidth={2} borderColor="#E6E8EE" style={{ padding: 20, borderRadius: 10 }}>
          <Text>10% off with your bank's cards</Text>
        </Ticket>
      ),
    },
  ],
} satisfies Story;
