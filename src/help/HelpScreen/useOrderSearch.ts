import { useEffect, useState } from "react";

const pause = 250;

/** The text of the search field, and what the orders are searched for once the typing has paused. */
export function useOrderSearch() {
  const [text, setText] = useState("");
  const [applied, setApplied] = useState("");
  useEffect(() => {
    const timer = setTimeout(() => setApplied(text), pause);
    return () => clearTimeout(timer);
  }, [text]);
  const clear = () => {
    setText("");
    setApplied("");
  };
  return { text, applied, setText, clear };
}
