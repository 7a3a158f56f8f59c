/*
 * Shows FixedField with an address too long for one line, to see how it is cut beside the edit
 * button.
 */
import type { Story } from "../gallery";
import { FixedField } from "./FixedField";

export default {
  title: "FixedField",
  states: [
    {
      name: "Long value",
      render: () => (
        <FixedField
          title="Address"
          value="Villa 12, Al Wasl Road, behind the old post office, Jumeirah 1, Dubai"
          onPress={() => undefined}
        />
      ),
    },
  ],
} satisfies Story;
