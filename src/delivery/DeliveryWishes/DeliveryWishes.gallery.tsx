/*
 * Shows `DeliveryWishes` with a wish in each of its three states and keeps what the customer
 * changes.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { ThemeManager } from "../../theme/ThemeManager";
import { DeliveryWishes } from "./DeliveryWishes";

function Wishes() {
  // "bell" is missing at first, and `Boolean` makes that false, which is off. "call" has a fixed
  // null instead, the state of a wish that can't be had. A change replaces the whole record.
  const [wanted, setWanted] = useState<Readonly<Record<string, unknown>>>({ door: true });
  const { foodDeliveryPreferencesHome: home, foodDeliveryPreferencesBell: bell } = ThemeManager.icons;
  return (
    <DeliveryWishes
      wishes={[
        { code: "door", name: "Leave it at the door", icon: home(), value: Boolean(wanted.door) },
        { code: "bell", name: "Don't ring the bell", icon: bell(), value: Boolean(wanted.bell) },
        { code: "call", name: "Call me", icon: home(), value: null },
      ]}
      onChange={async (wishes) => setWanted(wishes)}
      isBusy={false}
    />
  );
}

export default {
  title: "DeliveryWishes",
  isWide: true,
  states: [{ name: "One on, one off, one that can't be had", render: () => <Wishes /> }],
} satisfies Story;
