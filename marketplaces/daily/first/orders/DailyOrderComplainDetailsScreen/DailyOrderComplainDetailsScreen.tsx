/*
 * Collects a reason, a note and a photo for each item of a complaint, then files them all in one
 * form. The items come from the step before and are copied into state, where they are edited or
 * removed by item number. Sending goes through useHelpRequest, which gets two functions: one that
 * files the complaint and one that looks for it among those already filed. Both shape their result
 * with filedScreen, so either way leads to the same kind of confirmation.
 */
import { useState } from "react";
import { View } from "react-native";
import { type PickedPhoto, platform } from "../../../../../platform";
import { appendPhoto } from "../../../../../src/device/appendPhoto";
import { photoSize } from "../../../../../src/device/takePhoto";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { TextInput } from "../../../../../src/kit/TextInput";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ReturnsService } from "../../../../../src/returns/ReturnsService";
import { ScreenState } from "../../../../../src/store/states";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import type { DailyComplaintFiled, DailyOrderHelpItem, HelpReason, SkuEnricher } from "../DailyOrderData";
import { findComplaint } from "../findFiled";
import { HelpItemCard } from "../HelpItemCard";
import { stepStyles } from "../stepStyles";
import { useHelpRequest } from "../useHelpRequest";
import { PhotoBox } from "./PhotoBox";

export interface DailyOrderComplainDetailsScreenProps extends ScreenProps {
  orderNumber: string;
  itemDetails: readonly DailyOrderHelpItem[];
  skuEnricher?: SkuEnricher | null;
  complainReasons?: readonly (HelpReason | null)[] | null;
}

/**
 * The three additions are optional because they are filled in here one by one; hasEmptyField asks
 * for all of them before sending.
 */
interface Entry extends DailyOrderHelpItem {
  reason?: HelpReason;
  complaintDescription?: string;
  photo?: PickedPhoto;
}

/** The photos follow the items, one for each. */
function formOf(orderNumber: string, items: readonly Entry[]): FormData {
  const form = new FormData();
  form.append("orderNr", orderNumber);
  // The items go as one JSON text in a single field. Their order in it has to stay that of the
  // photos below.
  form.append(
    "complainItems",
    JSON.stringify(
      items.map(({ itemNr, reason, complaintDescription }) => ({
        itemNr,
        reasonCode: reason?.reasonCode,
        requestDescription: complaintDescription,
      })),
    ),
  );
  // A photo carries no item number, so its place is the only link to its item. If the second of
  // three items had none, the third one's photo would come second; the disabled button keeps that
  // from happening.
  for (const { photo } of items) if (photo) appendPhoto(form, "images", photo);
  return form;
}

const filedScreen = ({ complainNr, complainItems, skuEnricher }: DailyComplaintFiled) => ({
  skuEnricher,
  items: complainItems,
  title: I18n.t("daily_complain_filed"),
  recordNumber: complainNr,
  recordLabel: I18n.t("daily_complain_id_Label"),
});

/** The second step of a complaint: what is wrong with each item, and how it looks. */
export const DailyOrderComplainDetailsScreen: ScreenComponent = (
  props: DailyOrderComplainDetailsScreenProps,
) => {
  const { navigator, orderNumber, itemDetails, skuEnricher, complainReasons } = props;
  // The props count only for the first render; later changes to itemDetails don't reach this
  // state.
  const [items, setItems] = useState<readonly Entry[]>(itemDetails);
  // Kept for each item number, so picking a photo for one item doesn't mark the others as busy.
  const [loading, setLoading] = useState<Readonly<Record<string, boolean>>>({});
  const { isSending, submit } = useHelpRequest(navigator);

  // Works on the newest list, not on that of the render. A photo that arrives late thus keeps a
  // note typed meanwhile, and one for an item removed since matches nothing and changes nothing.
  const change = (itemNr: string, edit: Partial<Entry>) =>
    setItems((all) => all.map((one) => (one.itemNr === itemNr ? { ...one, ...edit } : one)));
  const removeItem = (itemNr: string) => {
    // Without its last item the complaint has nothing to say, so the customer goes back to the
    // step before.
    if (items.length === 1) void navigator.pop();
    setItems((all) => all.filter((one) => one.itemNr !== itemNr));
  };
  const getPhotosFromGallery = async (itemNr: string) => {
    setLoading((all) => ({ ...all, [itemNr]: true }));
    // A failed pick is treated like one without a result, so the lines below still run and end the
    // busy mark.
    const photo = await platform.photos.pick(photoSize).catch(() => undefined);
    // Without a uri nothing is changed, and a photo chosen earlier stays.
    if (photo?.uri) change(itemNr, { photo });
    setLoading((all) => ({ ...all, [itemNr]: false }));
  };
  // An empty note counts as missing. An empty list gives false here, which is why the button
  // checks the number of items as well.
  const hasEmptyField = items.some(
    ({ reason, complaintDescription, photo }) => !reason || !complaintDescription || !photo,
  );
  const handleComplainSubmit = () =>
    submit(
      async () => {
        const { data } = await ReturnsService.dailyCreateComplain(formOf(orderNumber, items));
        // An answer without a number can't be shown as filed, so it is turned into a failure for
        // submit to deal with.
        if (!data?.complainNr) throw new Error("The complaint has no number");
        return filedScreen(data);
      },
      async () => {
        // Finding nothing is passed on as it is; only a complaint that was found is shaped for the
        // screen.
        const found = await findComplaint(orderNumber, items);
        return found && filedScreen(found);
      },
    );
  return (
    <ScreenView isKeyboardAware style={stepStyles.screen}>
      <FeedbackView state={isSending ? ScreenState.LOADING : undefined} offsetHeader="none">
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              keyboardShouldPersistTaps="handled"
              style={stepStyles.screen}
              contentContainerStyle={stepStyles.content}
            >
              {items.map((item) => (
                <HelpItemCard
                  key={item.itemNr}
                  item={item}
                  skuEnricher={skuEnricher ?? {}}
                  navigator={navigator}
                  reasons={present(complainReasons)}
                  reason={item.reason}
                  onChangeReason={(reason) => change(item.itemNr, { reason })}
                  onRemove={() => removeItem(item.itemNr)}
                >
                  <View style={stepStyles.row}>
                    <PhotoBox
                      photo={item.photo}
                      isPicking={loading[item.itemNr]}
                      onPress={() => void getPhotosFromGallery(item.itemNr)}
                    />
                    <TextInput
                      multiline
                      autoCorrect
                      accessibilityLabel={I18n.t("daily_add_a_note")}
                      placeholder={I18n.t("daily_add_a_note")}
                      placeholderTextColor={ThemeManager.colors.steelColor()}
                      value={item.complaintDescription ?? ""}
                      onChangeText={(complaintDescription) => change(item.itemNr, { complaintDescription })}
                      style={styles.note}
                    />
                  </View>
                </HelpItemCard>
              ))}
            </ScrollView>
            <ScreenFooter>
              <GroceryButton
                title={I18n.t("submit")}
                disabled={hasEmptyField || items.length === 0}
                onPress={() => void handleComplainSubmit()}
              />
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
DailyOrderComplainDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("daily_complain") } } });

/**
 * Android centres the text of a tall input vertically unless told otherwise, so the note is set to
 * begin at the top.
 */
const styles = StyleSheet.create({
  note: {
    flex: 1,
    height: 80,
    padding: 10,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    fontSize: 14,
    textAlignVertical: "top",
  },
});
