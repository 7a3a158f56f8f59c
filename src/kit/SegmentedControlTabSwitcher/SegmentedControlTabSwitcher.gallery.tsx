/*
 * Gallery example of the tab switcher with two tabs. It holds the selected index itself, because
 * the switcher only reports a press and shows the index it is handed.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { SegmentedControlTabSwitcher } from "./SegmentedControlTabSwitcher";

function Example() {
  const [selected, setSelected] = useState(0);
  return (
    <SegmentedControlTabSwitcher
      values={["Code · رمز", "Password · كلمة المرور"]}
      selectedIndex={selected}
      tabWidth={160}
      onSwitchTab={setSelected}
      tabsContainerStyle={{ borderRadius: 8, borderWidth: 2, borderColor: "#F3F4F8" }}
      activeTabStyle={{ borderRadius: 6 }}
    />
  );
}

export default {
  title: "SegmentedControlTabSwitcher",
  states: [{ name: "Two ways to sign in", render: () => <Example /> }],
} satisfies Story;
