/*
 * Gallery states for the account header, one for each thing that can stand at its end.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { HTAccountHeader } from "./HTAccountHeader";

/**
 * Shared by the states, which add only what sets them apart.
 */
const header = { title: "Order details", navigator: galleryNavigator() };

export default {
  title: "HTAccountHeader",
  states: [
    { name: "With the logo", render: () => <HTAccountHeader {...header} /> },
    { name: "With the chat", render: () => <HTAccountHeader {...header} chatSupport orderNr="A1" /> },
    {
      name: "With a timer, to close",
      // Without expiredAt, the timer is shown with no end time given.
      render: () => <HTAccountHeader {...header} showTimer onClose={() => {}} />,
    },
  ],
} satisfies Story;
