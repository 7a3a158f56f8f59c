/*
 * Shows a long row of numbered buttons that starts at a chosen one far from the beginning.
 */
import { useState } from "react";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { HorizontalScrollView } from "./HorizontalScrollView";

/**
 * Made once, so drawing again hands over the same list.
 */
const numbers = Array.from({ length: 1000 }, (_, index) => index + 1);

/**
 * The choice is an index: 40 marks the button titled 41. As the data never changes, `extraData`
 * carries the choice to the list, so that the bold title can move.
 */
function Example() {
  const [selected, setSelected] = useState(40);
  return (
    <HorizontalScrollView
      data={numbers}
      extraData={selected}
      selectedIndex={selected}
      estimatedItemSize={60}
      renderItem={({ item, index }) => (
        <Button
          title={String(item)}
          onPress={() => setSelected(index)}
          style={{ padding: 12 }}
          textStyle={{ fontWeight: index === selected ? "bold" : "normal" }}
        />
      )}
    />
  );
}

export default {
  title: "HorizontalScrollView",
  isWide: true,
  states: [{ name: "The chosen one of a thousand", render: () => <Example /> }],
} satisfies Story;
