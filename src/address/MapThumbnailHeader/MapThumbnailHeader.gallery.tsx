/*
 * Shows the header in two states: one that can be pressed to edit, and a collection point that
 * can't.
 */
import type { Story } from "../../kit/gallery";
import { MapThumbnailHeader } from "./MapThumbnailHeader";

const place = { area: "Dubai Marina", city: { name: "Dubai" } };

export default {
  title: "MapThumbnailHeader",
  states: [
    { name: "To be changed", render: () => <MapThumbnailHeader {...place} onPress={() => undefined} /> },
    { name: "A locker", render: () => <MapThumbnailHeader {...place} isCollectionPoint editDisabled /> },
  ],
} satisfies Story;
