import { OverlaysQueue } from "../../../src/navigation/OverlaysQueue";

/** What the instant home has to say at its start. */
export const InstantStartupOverlaysQueue = new OverlaysQueue();
