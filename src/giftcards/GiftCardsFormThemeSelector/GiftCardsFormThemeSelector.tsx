/*
 * Shows the chosen gift-card design large, with a sideways list of designs under it. The choice is
 * held in a form field as the whole theme object, and both the preview and the marked frame are
 * drawn from it. A press reports the switch, stores the theme and scrolls the list to it.
 */
import { useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { useFormField } from "../../kit/useFormField";
import { VirtualList, type VirtualListHandle } from "../../kit/VirtualList";
import { StyleSheet } from "../../theme/StyleSheet";
import type { GiftCardTheme } from "../GiftCardData";

interface Props {
  /**
   * Without it the choice goes to the field "selectedTheme".
   */
  id?: string;
  themeList: readonly GiftCardTheme[];
}

/**
 * Serves as the list's side padding and as the scroll offset, so a design that is scrolled to
 * keeps the same distance from the edge as the first one at rest.
 */
const EDGE = 16;

/** The card as it will look, and the designs to choose from. */
export function GiftCardsFormThemeSelector({ id = "selectedTheme", themeList }: Props) {
  const { value: current, setValue } = useFormField<GiftCardTheme>(id);
  // Null until the list is mounted, hence the optional call in choose.
  const list = useRef<VirtualListHandle>(null);
  const choose = (theme: GiftCardTheme, index: number) => {
    AnalyticsZAT.track("giftcard_theme_switch");
    setValue(theme);
    list.current?.scrollToIndex({ index, viewOffset: EDGE, animated: true });
  };
  return (
    <>
      <Image source={current?.image_url} resizeMode="contain" style={styles.preview} />
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("gc_designs")}>
        <VirtualList
          ref={list}
          horizontal
          pagingEnabled
          decelerationRate={0}
          snapToInterval={136}
          snapToAlignment="center"
          showsHorizontalScrollIndicator={false}
          data={themeList}
          extraData={current}
          keyExtractor={({ theme_code: code }) => code}
          estimatedItemSize={118}
          contentContainerStyle={styles.designs}
          ItemSeparatorComponent={Gap}
          renderItem={({ item, index }) => {
            // Compared by code and not by object, so an equal theme from another copy of the list
            // still matches. The list is given current as extraData because a choice leaves its
            // data unchanged, and the frames could otherwise keep the old mark.
            const isChosen = item.theme_code === current?.theme_code;
            return (
              <Touchable
                accessibilityRole="radio"
                accessibilityLabel={I18n.t("gc_design_spoken", {
                  number: index + 1,
                  count: themeList.length,
                })}
                accessibilityState={{ checked: isChosen }}
                onPress={() => choose(item, index)}
                style={[styles.frame, isChosen && styles.chosenFrame]}
              >
                <Image source={item.image_url} style={styles.design} />
              </Touchable>
            );
          }}
        />
      </View>
    </>
  );
}

/**
 * Stands below its use, which works because the name is read only at render, after the module has
 * loaded.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The design of 116 by 71 leaves 3 free on each side of its 122 by 77 frame. The chosen frame's
 * border of 2 fits into that, so marking a design neither resizes nor moves it.
 */
const styles = StyleSheet.create({
  preview: { alignSelf: "center", width: 239, height: 147, marginTop: 40, marginBottom: 24 },
  designs: { paddingHorizontal: EDGE },
  gap: { width: 18 },
  frame: {
    width: 122,
    height: 77,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "#d7d7d7",
  },
  chosenFrame: { borderWidth: 2, borderColor: "$accentColor" },
  design: { width: 116, height: 71, borderRadius: 4 },
});
