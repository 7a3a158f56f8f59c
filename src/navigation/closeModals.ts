import { platform } from "../../platform";

/** Every modal goes at once, unseen: what they were opened for goes on beneath them. */
export const closeModals = (): Promise<unknown> =>
  platform.navigation
    .dismissAllModals({ animations: { dismissModal: { enabled: false } } })
    .catch(() => undefined);
