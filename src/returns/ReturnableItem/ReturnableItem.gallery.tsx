/*
 * Gallery states for both forms of the returnable item, built from one set of shared props.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { ReturnableItem, type ReturnableItemProps } from "./ReturnableItem";
import { ReturnableItemV2 } from "./ReturnableItemV2";

/**
 * Stands in for the handlers, so pressing or typing in the gallery changes nothing and the states
 * stay as they are given.
 */
const nothing = () => undefined;
const shared: ReturnableItemProps = {
  item: {
    itemId: "1",
    brand: "Velqor",
    title: "5G Smartphone, 6.1-inch Display, 128 GB, Green",
    imageKey: "Z00001V_1",
    quantity: 1,
    unitPrice: 844,
    policy: ["Within 15 days", "Unused, with all that came with it"],
  },
  orderNumber: "N12345678",
  isSelected: false,
  onPressItem: nothing,
  onPressReasons: nothing,
  onPressSubReasons: nothing,
  onNoteUpdate: nothing,
  navigator: galleryNavigator(),
};
const selectedSubReason = { code: "screen", name: "The screen is broken", isNoteMandatory: true };
const selectedReason = { code: "broken", name: "It is broken", subReasonList: [selectedSubReason] };

export default {
  title: "ReturnableItem",
  isWide: true,
  states: [
    { name: "To be chosen", render: () => <ReturnableItem {...shared} /> },
    {
      name: "Chosen, with half a reason",
      // The reason has a sub-reason list but none is chosen, so the second question shows and the
      // note is held back.
      render: () => <ReturnableItem {...shared} isSelected selectedReason={selectedReason} />,
    },
    {
      name: "As a card, with all that is asked",
      // With the sub-reason given too, the note appears, and isNoteMandatory drops the word that
      // calls it optional.
      render: () => <ReturnableItemV2 {...shared} {...{ selectedReason, selectedSubReason }} isSelected />,
    },
  ],
} satisfies Story;
