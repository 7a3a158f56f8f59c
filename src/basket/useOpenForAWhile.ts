import { useEffect, useRef, useState } from "react";

/** A stepper that is folded up until it is needed, and closes some milliseconds after it was. */
export function useOpenForAWhile(time: number) {
  const [isOpen, setOpen] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  const turn = (isOpen: boolean) => {
    clearTimeout(closing.current);
    setOpen(isOpen);
  };
  return {
    isOpen,
    open: () => turn(true),
    close: () => turn(false),
    closeSoon: () => {
      clearTimeout(closing.current);
      closing.current = setTimeout(() => setOpen(false), time);
    },
  };
}
