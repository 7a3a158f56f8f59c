import type { BackendRequest } from "../../http";

/** The older self of the grocery shop has a host of its own. */
export const isFirstGeneration = ({ host }: Pick<BackendRequest, "host">): boolean =>
  host.startsWith("api-daily.");
