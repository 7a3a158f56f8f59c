/*
 * Shows the screen over a picture, as a modal and with a fixed header, each with a dish that
 * scrolls. Dish links the two halves: the scroll events of its ScrollView go through the ref to
 * the screen, which decides from the offset whether its header is filled. Without that link the
 * header would not react to scrolling.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { Image } from "../Image";
import { Text } from "../Text";
import {
  ScreenWithDrawBehindHeader,
  type ScreenWithDrawBehindHeaderHandle,
  type ScreenWithDrawBehindHeaderProps,
} from "./ScreenWithDrawBehindHeader";

/**
 * Serves as the picture's height and as headerChangeAfter. The two must agree, or the bar would
 * appear too early or too late.
 */
const pictureHeight = 200;

function Dish(props: Pick<ScreenWithDrawBehindHeaderProps, "isModal" | "isFixedHeader">) {
  // Kept in state, so that every render uses the same navigator.
  const [navigator] = useState(galleryNavigator);
  const screen = useRef<ScreenWithDrawBehindHeaderHandle>(null);
  // The text alone is 400 high and the box 360, so there is something to scroll even without the
  // picture.
  return (
    <View style={{ height: 360, overflow: "hidden" }}>
      <ScreenWithDrawBehindHeader
        {...props}
        ref={screen}
        navigator={navigator}
        headerTitle="Chicken shawarma"
        headerChangeAfter={pictureHeight}
      >
        <ScrollView scrollEventThrottle={16} onScroll={(event) => screen.current?.onScreenScroll(event)}>
          {!props.isFixedHeader && (
            <View
              style={{
                height: pictureHeight,
                alignItems: "center",
                justifyContent: "center",
                backgroundColor: ThemeManager.colors.softBrandColor(),
              }}
            >
              <Image source={ThemeManager.images.foodNotification()} />
            </View>
          )}
          <Text style={{ height: 400, padding: 16 }}>With garlic sauce and pickles</Text>
        </ScrollView>
      </ScreenWithDrawBehindHeader>
    </View>
  );
}

export default {
  title: "ScreenWithDrawBehindHeader",
  isWide: true,
  states: [
    { name: "Over a picture", render: () => <Dish /> },
    { name: "As a modal", render: () => <Dish isModal /> },
    { name: "Without a picture", render: () => <Dish isFixedHeader /> },
  ],
} satisfies Story;
