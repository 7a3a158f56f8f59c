/*
 * Shows the search button empty, with a query, and in its compact form. The compact story has no
 * page to scroll, so a button moves the offset by hand.
 */
import { useState } from "react";
import { Animated, View } from "react-native";
import { Button } from "../../kit/Button";
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { SearchBarButton } from "./SearchBarButton";

function Compact() {
  // Made once and kept, since a new value on each render would cut the tie to the one being
  // listened to.
  const [offset] = useState(() => new Animated.Value(0));
  const [isScrolled, setScrolled] = useState(false);
  const scroll = () => {
    // 200 lies beyond the 50 at which the button widens, and 0 brings the circle back.
    offset.setValue(isScrolled ? 0 : 200);
    setScrolled(!isScrolled);
  };
  return (
    <View style={{ height: 130, justifyContent: "flex-end" }}>
      <View style={{ position: "absolute", top: 0, left: 0, right: 0 }}>
        <SearchBarButton
          isCompact
          navigator={galleryNavigator()}
          placeholderText="Search in Stride"
          pageOffsetYAnimated={offset}
        />
      </View>
      <Button title="Scroll" onPress={scroll} style={{ height: 48 }} />
    </View>
  );
}

export default {
  title: "SearchBarButton",
  states: [
    { name: "Empty", render: () => <SearchBarButton navigator={galleryNavigator()} /> },
    {
      name: "On results",
      render: () => <SearchBarButton navigator={galleryNavigator()} searchQuery="Red shoes" />,
    },
    { name: "Over a store's page", render: () => <Compact /> },
  ],
} satisfies Story;
