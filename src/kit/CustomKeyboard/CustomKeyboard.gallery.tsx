/*
 * Shows the amount pad in four gallery states. `Example` keeps the text in its own state, starting
 * at "12", so presses build on each other; its props are spread last and may override that.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { CustomKeyboard, type CustomKeyboardProps } from "./CustomKeyboard";

function Example(props: Partial<CustomKeyboardProps>) {
  const [value, setValue] = useState("12");
  return <CustomKeyboard value={value} onChangeHandler={setValue} {...props} />;
}

export default {
  title: "CustomKeyboard",
  states: [
    { name: "Whole amounts", render: () => <Example /> },
    { name: "With decimals", render: () => <Example hasDecimal /> },
    { name: "Full", render: () => <Example hasDecimal disabled /> },
    { name: "Loading", render: () => <Example isLoading /> },
  ],
} satisfies Story;
