import { createContext } from "react";

/** False around what is hidden for a while, or repeats what stands elsewhere: the keyboard goes past it. */
export const CanFocus = createContext(true);
