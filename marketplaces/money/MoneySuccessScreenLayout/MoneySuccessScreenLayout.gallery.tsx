/*
 * Shows the success layout in the gallery, with invented details of one transfer and buttons that
 * do nothing.
 */
import type { Story } from "../../../src/kit/gallery";
import { Text } from "../../../src/kit/Text";
import { MoneyRows } from "../MoneyRows";
import { MoneySuccessScreenLayout } from "./MoneySuccessScreenLayout";

export default {
  title: "MoneySuccessScreenLayout",
  isWide: true,
  states: [
    {
      name: "A transfer that arrived",
      // One row's value is a text and the other's a number, so both kinds can be seen. Only the
      // transaction's ID is marked selectable.
      render: () => (
        <MoneySuccessScreenLayout
          title={<Text>You sent credits to Fatima</Text>}
          mainContent={
            <MoneyRows
              hasLines
              rows={[
                { label: "Transaction ID", value: "TR48210550", isSelectable: true },
                { label: "Total sent", value: 50 },
              ]}
            />
          }
          button1Text="SEND AGAIN"
          onButton1Press={() => undefined}
          button2Text="BACK TO HOME"
          onButton2Press={() => undefined}
        />
      ),
    },
  ],
} satisfies Story;
