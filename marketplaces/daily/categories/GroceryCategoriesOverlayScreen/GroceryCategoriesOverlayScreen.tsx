/*
 * Lists the grocer's shelves on a sheet and opens the chosen one in the listing beneath. The
 * categories come from the catalog service through useAPI, are flattened from aisles into shelves,
 * and are drawn as tiles once FeedbackView has an answer to show. A press closes the sheet and
 * pushes the shelf on the parent's navigator, so two navigators are in play: one for the sheet,
 * one for where the customer goes next.
 */
import { useRef } from "react";
import { View } from "react-native";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { present } from "../../../../src/utils/present";
import { GroceryCatalogService, type GroceryCategory } from "../../product/GroceryCatalogService";
import { styles } from "./styles";

/**
 * The opener must pass its own navigator along.
 */
export interface GroceryCategoriesOverlayScreenProps extends ScreenProps {
  /** Of the listing beneath, where the chosen shelf opens. */
  parentNavigator: ScreenNavigator;
}

/**
 * The name stands below the picture in two lines at most, while the label for screen readers has
 * it in full.
 */
const Tile = ({ shelf, onPress }: { shelf: GroceryCategory; onPress: () => void }) => (
  <Touchable accessibilityLabel={shelf.name} onPress={onPress} style={styles.tile}>
    <Image source={shelf.image} resizeMode="contain" style={styles.picture} />
    <View style={styles.label}>
      <Text allowFontScaling numberOfLines={2} style={styles.labelText}>
        {shelf.name}
      </Text>
    </View>
  </Touchable>
);

/** All shelves of the grocer, to go to from any other. */
export function GroceryCategoriesOverlayScreen(props: GroceryCategoriesOverlayScreenProps) {
  const { navigator, parentNavigator } = props;
  // The fourth value of the answer isn't needed and is skipped. `reload` serves the error view's
  // button.
  const [answer, screenState, message, , reload] = useAPI(GroceryCatalogService.getCategories, undefined);
  // Lets Cancel and a chosen tile close the sheet in the same way.
  const overlay = useRef<OverlayHandle>(null);
  /** An aisle that isn't divided is a shelf by itself. */
  const shelves = present(answer?.categories)
    .flatMap((aisle) => {
      // Say one aisle has two children and another has none: the result is three shelves, the
      // second aisle standing for itself. A divided aisle gets no tile of its own. What has no
      // name is dropped afterwards, since its tile would have nothing to read.
      const children = present(aisle.children);
      return children.length > 0 ? children : [aisle];
    })
    .filter(({ name }) => name);

  // Two fingers choose one shelf. `oneAtATime` would also refuse who is quick after the press that opened this.
  const hasChosen = useRef(false);
  // A category without a `url` is opened by its code: "milk" becomes "/milk". The default steps in
  // for undefined only, not for null or an empty string.
  const open = ({ code, url = `/${code}` }: GroceryCategory) => {
    if (hasChosen.current) return;
    // A ref changes at once, so a second press before the next drawing already finds it set; state
    // would still read false there. It is never reset, which allows one choice for as long as the
    // sheet is mounted.
    hasChosen.current = true;
    // The sheet is told to close first, and the shelf is pushed on the listing's navigator,
    // because the sheet's own belongs to what is going away.
    overlay.current?.close();
    void parentNavigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: url },
    });
  };
  const title = I18n.t("grocery_categories_title");
  // Drawn twice: in the button, and again on the other side of the title, hidden from screen
  // readers. The same text takes the same width on both sides in either language, which keeps the
  // title in the middle.
  const cancel = <Text style={styles.closeText}>{I18n.t("common_cancel")}</Text>;
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={title}
      hideCloseButton
      animationArbitraryHeight={700}
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Touchable
              accessibilityLabel={undefined}
              onPress={() => overlay.current?.close()}
              style={styles.close}
            >
              {cancel}
            </Touchable>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <View aria-hidden style={[styles.close, styles.counterweight]}>
              {cancel}
            </View>
          </View>
          <FeedbackView
            offsetHeader="none"
            state={screenState}
            errorView={{ message, buttonAction: () => void reload() }}
          >
            {() => (
              <ScrollView offsetHeader="none" style={styles.content} contentContainerStyle={styles.tiles}>
                {shelves.map((shelf) => (
                  <Tile key={shelf.code} shelf={shelf} onPress={() => open(shelf)} />
                ))}
              </ScrollView>
            )}
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}
