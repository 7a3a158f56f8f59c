/*
 * Shows a searchable Listing of plain strings, a Listing of objects with buttons, and a
 * ListingMultiSelect.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { ListingMultiSelect } from "../ListingMultiSelect";
import { Listing } from "./Listing";

/**
 * Plain strings need no item keys. One name is in Arabic, so both scripts are seen in one list,
 * and the selectedItem below repeats it exactly.
 */
const list = [
  "Abu Dhabi",
  "Ajman",
  "Al Ain",
  "دبي",
  "Fujairah",
  "Ras Al Khaimah",
  "Sharjah",
  "Umm Al Quwain",
];
/**
 * For objects, itemIdKey and itemTextKey name the properties to use. The second entry shows a
 * disabled row, the third a text too long for a short line.
 */
const reasons = [
  { id: 1, name: "It does not fit" },
  { id: 2, name: "It arrived too late", isDisabled: true },
  { id: 3, name: "It is not what the pictures and the description on the product page led me to expect" },
];

export default {
  title: "Listing",
  isWide: true,
  states: [
    {
      name: "One choice",
      render: () => (
        <View style={{ height: 440 }}>
          <Listing isOverlay addSearch list={list} selectedItem="دبي" emptyListError="No such city" />
        </View>
      ),
    },
    {
      name: "With buttons",
      // The selection is given by id, so 1 stands for the first reason.
      render: () => (
        <View style={{ height: 340 }}>
          <Listing
            isOverlay
            showButtons
            filterName="Reason"
            list={reasons}
            itemIdKey="id"
            itemTextKey="name"
            selectedItem={1}
          />
        </View>
      ),
    },
    {
      name: "Several choices",
      // Here the selection is an array, even for a single city.
      render: () => (
        <View style={{ height: 440 }}>
          <ListingMultiSelect isOverlay filterName="Cities" list={list} selectedItems={["Ajman"]} />
        </View>
      ),
    },
  ],
} satisfies Story;
