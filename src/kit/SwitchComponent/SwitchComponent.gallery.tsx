/*
 * Shows the switch before and after something is the default. `Default` sets its state a second
 * after a press and returns no promise, so the loader stays until `state` turns true.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { SwitchComponent } from "./SwitchComponent";

function Default() {
  const [isDefault, setIsDefault] = useState(false);
  return (
    <SwitchComponent state={isDefault} onStateChange={() => setTimeout(() => setIsDefault(true), 1000)} />
  );
}

export default {
  title: "SwitchComponent",
  states: [
    { name: "Not the default yet", render: () => <Default /> },
    { name: "The default", render: () => <SwitchComponent state onStateChange={() => undefined} /> },
  ],
} satisfies Story;
