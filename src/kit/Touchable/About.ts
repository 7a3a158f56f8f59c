import { createContext } from "react";

/** What the pressables in it are about. Among the tiles of a list a screen reader says "Remove: Oud, 50 ml". */
export const About = createContext<string | undefined>(undefined);
