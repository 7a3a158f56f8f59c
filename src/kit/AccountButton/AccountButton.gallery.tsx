/*
 * Shows the account row in the gallery in two states: with a rendered value before the chevron,
 * and with a second line of text. Neither passes `onPress`, so a press does nothing.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { AccountButton } from "./AccountButton";

export default {
  title: "AccountButton",
  states: [
    {
      name: "Row",
      render: () => (
        <AccountButton
          title="Wishlist"
          icon={ThemeManager.icons.favourite}
          renderValue={() => <Text>12</Text>}
        />
      ),
    },
    {
      name: "Second line",
      render: () => <AccountButton title="Call us" text="800 12345" icon={ThemeManager.icons.phone} />,
    },
  ],
} satisfies Story;
