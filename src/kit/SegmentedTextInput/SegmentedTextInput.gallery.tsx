/*
 * Gallery states of the code input, one empty and one with two of four boxes filled. The example
 * stores each reported row, since the boxes show only what is handed back.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { SegmentedTextInput } from "./SegmentedTextInput";

function Example({ length, start = "" }: { length: number; start?: string }) {
  const [code, setCode] = useState(start);
  return <SegmentedTextInput value={code} length={length} keyboardType="number-pad" onChangeText={setCode} />;
}

export default {
  title: "SegmentedTextInput",
  states: [
    { name: "Six digits", render: () => <Example length={6} /> },
    { name: "Four digits, half typed", render: () => <Example length={4} start="27" /> },
  ],
} satisfies Story;
