import { platform } from "../../platform";
import { getAvailableExperiences } from "../marketplace/experiences";
import { Marketplace } from "../marketplace/Marketplace";
import type { WhoamiData } from "../marketplace/WhoamiData";

/** An invitation to try another marketplace. */
export interface Nudge {
  experienceName: string;
  data: { nudge_code: string; icon?: string; title: string; description: string };
}

declare module "../marketplace/WhoamiData" {
  interface Experience {
    /** Sent while the customer is to be invited into this marketplace. */
    nudge?: Nudge["data"] | null;
  }
}

/** By code: an invitation that was closed does not come back in the same run. */
const shown = new Set<string>();

function findNudge(whoami: WhoamiData | null | undefined): Nudge | undefined {
  for (const { name, nudge } of getAvailableExperiences(whoami)) {
    if (nudge && name !== Marketplace.getSelectedMarketplace() && !shown.has(nudge.nudge_code)) {
      return { experienceName: name, data: nudge };
    }
  }
  return undefined;
}

export const HeaderNudgesUtil = {
  /** `onDone` runs when the invitation has closed, or at once when there is none. */
  present(whoami: WhoamiData | null | undefined, onDone?: () => void): void {
    const nudge = findNudge(whoami);
    if (!nudge) {
      onDone?.();
      return;
    }
    const onDismiss = () => {
      shown.add(nudge.data.nudge_code);
      onDone?.();
    };
    const passProps = { whoami, nudge, onDismiss };
    const opening = platform.navigation.showModal({
      stack: {
        children: [
          {
            component: {
              name: "zarn.HeaderNudgesScreen",
              passProps,
              options: {
                modalPresentationStyle: "overCurrentContext",
                layout: { backgroundColor: "transparent", componentBackgroundColor: "transparent" },
                animations: { showModal: { enabled: false }, dismissModal: { enabled: false } },
              },
            },
          },
        ],
      },
    });
    opening.catch(() => onDone?.());
  },
};
