/*
 * Gives the form for a first review its later parts: the comment field, and an end with a preview,
 * the choice to stay anonymous and a way to change the name. Both components read the values of
 * the react-final-form `Form` around them, so a change in one field shows in the preview at once.
 * A new name comes back from an overlay through a callback and is written to the same form.
 */
import { Field, useForm, useFormState } from "react-final-form";
import { View } from "react-native";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { I18n } from "../i18n/I18n";
import { Button } from "../kit/Button";
import { CheckButtonField } from "../kit/CheckButtonField";
import { Text } from "../kit/Text";
import { TextField } from "../kit/TextField";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { CustomerReviewItem } from "./CustomerReviewItem";
import type { FirstReview, PurchasedItem } from "./ReviewRecords";

/** Words for the stars that were given. Title and placeholder have each other's keys. */
export function FirstCommentField({ kind }: { kind: "" | "product_" }) {
  // Subscribes to values alone, so other changes of the form's state, such as focus, don't draw
  // the field again.
  const { values } = useFormState<FirstReview>({ subscription: { values: true } });
  // The field appears with the first star; no rating, or a rating of zero, hides it.
  if (!values.rating) return null;
  return (
    <Field
      name="comment"
      component={TextField}
      // The library would leave out an emptied text, and the server keep the old one.
      parse={(typed: string) => typed}
      title={I18n.t(kind ? "review_comment_product_placeholder" : "review_comment_placeholder")}
      placeholder={I18n.t(kind ? "review_comment_product_title" : "review_comment_title")}
      multiline
      autoCorrect
      autoCapitalize="sentences"
    />
  );
}

interface Props {
  navigator: ScreenNavigator;
  /**
   * Its article and purchase numbers go to analytics with a changed name; nothing of it is drawn
   * here.
   */
  product: PurchasedItem;
  /** For analytics. */
  kind: "purchase" | "product";
}

/** How the review will look, and under which name it stands. */
export function FirstReviewEnd({ navigator, product, kind }: Props) {
  const form = useForm<FirstReview>();
  const { values } = useFormState<FirstReview>({ subscription: { values: true } });
  // `isAnonymous` wins over `displayName` in the preview, but the name stays in the form, so
  // unticking the box brings it back.
  const { rating, comment, isAnonymous, displayName } = values;
  // The form is left alone until the overlay calls `onChangeName`; an overlay closed without that
  // call changes nothing.
  const changeName = () => {
    const onChangeName = (name: string) => {
      // One batch, so that the form's listeners are told once and the preview does not pass
      // through a new name that is still marked as anonymous.
      form.batch(() => {
        form.change("displayName", name);
        // Keeps a chosen name apart from one the form had from the start.
        form.change("isNicknamed", true);
        // Choosing a name takes back an earlier wish to be anonymous, which would otherwise go on
        // hiding it.
        form.change("isAnonymous", false);
      });
      // Renamed to the short keys under which they are tracked.
      const { skuConfig: sku, purchaseItemNr: inr } = product;
      AnalyticsZAT.track("touch_revieworder_displayname", { rtyp: kind, sku, inr });
    };
    // Nothing waits for this promise, as the result comes through the callback. A `displayName` of
    // null is passed as undefined, as in the preview.
    void navigator.showOverlay({
      screen: "zarn.ReviewUpdateNameScreen",
      passProps: { displayName: displayName ?? undefined, onChangeName },
    });
  };
  return (
    <>
      {rating ? (
        <View>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("preview")}
          </Text>
          <CustomerReviewItem
            review={{
              rating,
              comment,
              displayName: isAnonymous ? I18n.t("anonymous") : (displayName ?? undefined),
            }}
            style={styles.preview}
          />
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.grows}>
          <Field name="isAnonymous" component={CheckButtonField} title={I18n.t("post_anonymously")} />
        </View>
        <Button title={I18n.t("change_display_name")} onPress={changeName} textStyle={styles.link} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: "bold" },
  preview: { borderTopWidth: 0 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  grows: { flex: 1 },
  link: { color: "$accentColor" },
});
