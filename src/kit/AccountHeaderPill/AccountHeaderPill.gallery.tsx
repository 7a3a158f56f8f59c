/*
 * Shows the pill and the round button of the account header in the gallery. Both stand in the same
 * kind of row, because each of them stretches to share the width with its neighbours.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { AccountHeaderButton } from "../AccountHeaderButton";
import type { Story } from "../gallery";
import { AccountHeaderPill } from "./AccountHeaderPill";

const row = { flexDirection: "row", gap: 8 } as const;

export default {
  title: "AccountHeaderPill",
  states: [
    {
      name: "Pills",
      // The second title has the mark but no `iconUrl`, so the mark is cut out and the words stand
      // without a picture.
      render: () => (
        <View style={row}>
          <AccountHeaderPill title="Log in" icon={ThemeManager.icons.accountSignIn} />
          <AccountHeaderPill
            isZarnOnePill
            title="Save with [icon]"
            backgroundColor="#FFF3C4"
            textColor="#32353F"
          />
        </View>
      ),
    },
    {
      name: "Buttons",
      render: () => (
        <View style={row}>
          <AccountHeaderButton title="Orders" icon={ThemeManager.icons.accountOrders} />
          <AccountHeaderButton title="Returns" icon={ThemeManager.icons.accountReturns} />
        </View>
      ),
    },
  ],
} satisfies Story;
