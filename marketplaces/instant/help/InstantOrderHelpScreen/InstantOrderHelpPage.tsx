/*
 * Lays out one page of an order's help from whatever members the page has: texts, options that
 * lead on, returnable items and buttons. The choices made in the form live in useRefundForm, which
 * also says when the form can be sent. Presses on options and buttons go up to the screen through
 * openPage, act and onSubmit, so nothing is requested or navigated to from the layout itself; the
 * navigator is merely passed on to the form.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantOrderHelpCTATypes, InstantOrderHelpPageTypes } from "../../instantConstants";
import type {
  InstantOrderHelpCTA,
  InstantOrderHelpPageData,
  InstantOrderHelpRequest,
} from "../InstantOrderHelpPageData";
import { InstantReturnableItem } from "../InstantReturnableItem";
import { CTAButtons } from "./CTAButtons";
import { useRefundForm } from "./useRefundForm";

interface Props {
  page: InstantOrderHelpPageData;
  navigator: ScreenNavigator;
  openPage: (pageCode: string) => void;
  /** What a button does, unless it sends the form. */
  act: (cta: InstantOrderHelpCTA) => void;
  /**
   * Gets one entry for each returned item, with the item's code and the reason's code, in the
   * shape the request takes.
   */
  onSubmit: (items: NonNullable<InstantOrderHelpRequest["items"]>) => void;
  isSending: boolean;
}

/** Questions to choose from, an explanation, or a form for what goes back. */
export function InstantOrderHelpPage({ page, navigator, openPage, act, onSubmit, isSending }: Props) {
  const { type, description, longDescription, ctas } = page;
  // Items count on a refund form alone. On a page of another type they are ignored even if the
  // shop sends them, so no row can be ticked there.
  const items = type === InstantOrderHelpPageTypes.REFUND_FORM ? present(page.items) : [];
  // A hook has to run in each render, so the form exists on pages without one too, where its state
  // simply isn't shown.
  const form = useRefundForm(navigator, present(page.reasons));
  // Sending needs the form's entries, which are known here and not in the screen above. That is
  // why this one type is taken out before act, which gets the other buttons unchanged.
  const press = (cta: InstantOrderHelpCTA) =>
    cta.type === InstantOrderHelpCTATypes.SUBMIT_REFUND ? onSubmit(form.entries) : act(cta);
  return (
    <>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.content}>
        {description ? <HtmlView value={description} stylesheet={{ p: styles.text }} /> : null}
        {longDescription ? <HtmlView value={longDescription} stylesheet={{ p: styles.text }} /> : null}
        {present(page.options).map(({ title, pageCode }) => (
          <Touchable
            key={pageCode}
            accessibilityLabel={undefined}
            onPress={() => openPage(pageCode)}
            style={styles.option}
          >
            <Text allowFontScaling style={styles.optionText}>
              {title}
            </Text>
            <Image source={ThemeManager.icons.instantArrowRightLarge()} style={styles.arrow} />
          </Touchable>
        ))}
        {items.length > 0 ? (
          <View>
            {items.map((item, index) => (
              <InstantReturnableItem
                key={item.item_code}
                {...{ item, index }}
                length={items.length}
                isSelected={form.isSelected(item)}
                selectedReason={form.reasonOf(item)}
                onPressItem={() => form.toggle(item)}
                onPressReason={() => form.chooseReason(item)}
              />
            ))}
          </View>
        ) : null}
      </ScrollView>
      <CTAButtons ctas={present(ctas)} canSubmit={form.canSubmit} isSending={isSending} onPress={press} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  text: { fontSize: 16, lineHeight: 23, color: "#252834" },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  optionText: { flex: 1, fontSize: 16, color: "$instantCTAColor" },
  arrow: { width: 20, height: 20 },
});
