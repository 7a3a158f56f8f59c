/*
 * Lists the gift items of the cart as rows to tick and sends the ticked ones to the store in one
 * go. The ticks live in this screen's state until the button is pressed; the action then reports
 * back through a callback, which closes the modal on success. While it is under way the rows and
 * the button are locked, so what was sent and what is shown stay the same. A label beside the
 * introduction can open a further screen that explains more.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData } from "../InstantCartData";
import { InstantItemPicture } from "../InstantItemPicture";

export interface InstantGiftingScreenProps extends ScreenProps {
  giftingPage?: InstantCartData["giftingPage"];
  /** Something is a present already: then there may also be none. */
  isUpdating?: boolean;
}

/** Chooses what is wrapped. */
export function InstantGiftingScreen({ navigator, giftingPage = {}, isUpdating }: InstantGiftingScreenProps) {
  const { title, bannerImage, infoText, infoLabel, infoModal } = giftingPage;
  // The same list gives the first ticks and the rows below.
  const gifts = present(giftingPage.items);
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  // Worked out once, from the items already marked as selected when the screen opens. Later props
  // don't touch it, so they can't overwrite what the customer has ticked since.
  const [chosen, setChosen] = useState(() => gifts.filter((gift) => gift.isSelected).map(({ sku }) => sku));
  const [isLoading, setLoading] = useState(false);

  // Works from the state before, so quick presses in a row add up. With a and b ticked, pressing a
  // leaves b, and pressing c gives a, b, c.
  const toggle = (sku: string) =>
    setChosen((before) => (before.includes(sku) ? before.filter((one) => one !== sku) : [...before, sku]));
  const submit = () => {
    // Set before the action goes out, so that a second press can't send the gifts again.
    setLoading(true);
    // Gets true on success and nothing otherwise. After a failure the screen stays open with its
    // ticks, and the button can be pressed again.
    const onDone = (isDone?: true) => {
      // The answer may come after the screen has gone. It must then neither set state nor dismiss
      // a modal.
      if (!isHere()) return;
      setLoading(false);
      if (isDone) void navigator.dismissModal();
    };
    // Sends the whole list and not the changes, so an empty list means that nothing is to be
    // wrapped any more.
    dispatch(InstantCartActions.setGiftItems({ items: chosen }, onDone));
  };
  // Tracks the press first, then opens the explanation with the modal's content as it came from
  // the cart.
  const explain = () => {
    AnalyticsZAT.track("gifting_info_impression");
    void oneAtATime(navigator).push({
      screen: "zarn.InstantDescriptionScreen",
      passProps: { modal: infoModal },
    });
  };
  // With nothing ticked the button is off on a first visit, but on when isUpdating is set, as that
  // is how gifts are taken back. The label can't be pressed while its modal is missing or has no
  // fields. A row without a sku falls back on its index as key.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {bannerImage ? <StaticImage url={bannerImage} width={ThemeManager.metrics.screenWidth()} /> : null}
        <View style={styles.info}>
          <Text allowFontScaling style={styles.text}>
            {infoText}
          </Text>
          {infoLabel ? (
            <Touchable
              accessibilityLabel={undefined}
              disabled={Object.keys(infoModal ?? {}).length === 0}
              onPress={explain}
            >
              <Text allowFontScaling style={styles.link}>
                {infoLabel}
              </Text>
            </Touchable>
          ) : null}
        </View>
        {title && gifts.length > 0 ? (
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {gifts.map(({ sku, title: name, sizeInfo, qty, imageKey }, index) => (
          <RadioRow
            key={sku || index}
            isMulti
            isSelected={chosen.includes(sku)}
            disabled={isLoading}
            icon={<InstantItemPicture imageKey={imageKey} qty={qty} size={64} />}
            title={name}
            note={sizeInfo}
            onPress={() => toggle(sku)}
            style={styles.row}
          />
        ))}
      </ScrollView>
      <View style={styles.bar}>
        <PrimaryButton
          title={I18n.t("instant_sumbit_gift_items")}
          isLoading={isLoading}
          disabled={isLoading || (chosen.length === 0 && !isUpdating)}
          onPress={submit}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { paddingBottom: 20 },
  info: { flexDirection: "row", flexWrap: "wrap", gap: 6, padding: "$edgeSpacing" },
  text: { fontSize: 15, color: "$instantCTAColor" },
  link: { fontSize: 15, textDecorationLine: "underline", color: "$instantPrimaryColor" },
  title: {
    paddingHorizontal: "$edgeSpacing",
    fontSize: "$instantHeading",
    fontWeight: "bold",
    color: "$instantCTAColor",
  },
  row: { paddingHorizontal: "$edgeSpacing", paddingVertical: 8 },
  bar: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderTopColor: "$instantProductBoxBorderGray",
  },
  button: { minHeight: 50, borderRadius: 10 },
});
