/*
 * Shows a collapsible driven by a button, whose title follows the same flag.
 */
import { useState } from "react";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { Collapsible } from "./Collapsible";

function Example() {
  // Starts closed, so the text is mounted and measured only after the first press, before it
  // slides open.
  const [isCollapsed, setCollapsed] = useState(true);
  return (
    <>
      <Button title={isCollapsed ? "Open" : "Close"} onPress={() => setCollapsed(!isCollapsed)} />
      <Collapsible isCollapsed={isCollapsed}>
        <Text style={{ paddingVertical: 24 }}>Free returns within 15 days</Text>
      </Collapsible>
    </>
  );
}

export default {
  title: "Collapsible",
  states: [{ name: "Pressed", render: () => <Example /> }],
} satisfies Story;
