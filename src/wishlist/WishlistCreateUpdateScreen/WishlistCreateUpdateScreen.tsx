/*
 * Shows one modal form that either creates a wishlist or edits the name and visibility of an
 * existing one, as isEditing decides. On submit the form's values become the action's data, and
 * one shared success handler closes the modal. After a creation that handler first finds the new
 * list in the answer and, if a product was passed in, adds or moves it there. The store is read at
 * the moment of need through listsNow, and the comparison that finds the new list depends on a
 * reading made before the action is dispatched.
 */
import { Form } from "react-final-form";
import { View } from "react-native";
import { useStore } from "react-redux";
import { OfCustomer } from "../../account/OfCustomer";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FormCheckbox } from "../../kit/FormCheckbox";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { FormTextInput } from "../../kit/FormTextInput";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Validation } from "../../kit/Validation";
import type { ScreenProps } from "../../navigation/screens";
import { showSnackBar } from "../../snackbar/showSnackBar";
import type { AppState } from "../../store/AppState";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { accessOf, isPublic } from "../access";
import { WishlistActions } from "../WishlistActions";
import type { WishlistData, WishlistEntry, WishlistItemRef } from "../WishlistService";

export interface WishlistCreateUpdateScreenProps extends ScreenProps {
  /**
   * Chooses the texts, the starting values and the action sent on submit.
   */
  isEditing: boolean;
  /** The list to rename, or the one that the product is shown in. */
  wishlistCode?: string;
  /**
   * Used only when the store holds no list with this code.
   */
  wishlistData?: WishlistEntry;
  /** Goes into the new list. */
  wishlistItem?: WishlistItemRef;
  /**
   * Only its canonicalUrl is used here, and only when the product is added, not when it is moved.
   */
  parentContext?: ParentContext;
  isSelectScreen?: boolean;
  /** The product leaves the list that it is shown in. */
  isMoving?: boolean;
  /**
   * Runs last, once the save has succeeded and the modal has been dismissed. It isn't called on
   * failure.
   */
  onCreateSuccess?: () => void;
}

/**
 * Both are optional because the form has no initial values when a list is being created.
 */
interface Fields {
  wishlistName?: string;
  isPublic?: boolean;
}

/**
 * Enforced only by the text field, which stops taking characters there; validate looks for an
 * empty name and not for a long one.
 */
const NAME_LENGTH = 40;

/** Begins a wishlist, or gives one another name. */
export function WishlistCreateUpdateScreen(props: WishlistCreateUpdateScreenProps) {
  const { navigator, isEditing, wishlistCode = "", wishlistItem, onCreateSuccess } = props;
  const store = useStore<AppState>();
  // Reads the store when called. useStore doesn't subscribe, so a change in the lists alone won't
  // redraw this screen.
  const listsNow = () => store.getState().wishlist.wishlistsData;
  /** As it is now: the list may have changed since its options were opened. */
  const list = listsNow().find((one) => one.wishlistCode === wishlistCode) ?? props.wishlistData;

  // Sends the product to the list just created. The new list's code is renamed to code because a
  // move also needs wishlistCode from the props, as the list to take the product from. The
  // dispatch isn't awaited, so the modal may close before the product is saved.
  const putInto = ({ wishlistCode: code, wishlistName }: WishlistEntry, item: WishlistItemRef) => {
    // Confirms with the new list's name, and only once the product itself has been stored, not
    // when the list is created.
    const saved = () =>
      showSnackBar(
        I18n.t("wishlist_overlay_on_saved_title", { wishlistName }),
        ThemeManager.icons.whiteHeart,
      );
    // Spread in conditionally below, so that the key is left out altogether when there is no
    // address.
    const canonicalUrl = props.parentContext?.canonicalUrl;
    const itemsList = [item];
    store.dispatch(
      props.isMoving
        ? WishlistActions.moveToWishlists(
            { itemsList, destWishlistCodes: [code], sourceWishlistCodes: [wishlistCode] },
            false,
            saved,
          )
        : WishlistActions.addItemToWishlist(
            { itemsList, wishlistCodes: [code], ...(canonicalUrl && { canonicalUrl }) },
            false,
            saved,
          ),
    );
  };

  // The form counts as submitting until this promise resolves, so both outcomes must resolve it.
  // Success does so at the end of finish. Failure calls resolve directly, which leaves the modal
  // open with the typed name still there for another try.
  const submit = (fields: Fields) =>
    new Promise<void>((resolve) => {
      // The default flag is sent back as it was, so a rename doesn't take it away, and a new list
      // is never created as the default. A missing checkbox value counts as false.
      const data = {
        name: fields.wishlistName?.trim() ?? "",
        isDefault: isEditing && Boolean(list?.isDefault),
        accessLevel: accessOf(Boolean(fields.isPublic)),
      };
      // Must be taken before the dispatch: read later, the store might already hold the new list
      // and nothing would look new. With A and B known and A, B and C in the answer, C is the one
      // created.
      const known = new Set(listsNow().map((one) => one.wishlistCode));
      const finish = async ({ wishlists }: WishlistData) => {
        // Undefined when editing, or when the answer has no lists or no unknown code; the product
        // is then put nowhere, but the modal still closes.
        const created = isEditing ? undefined : wishlists?.find((one) => !known.has(one.wishlistCode));
        if (created && wishlistItem) putInto(created, wishlistItem);
        // Awaited so that onCreateSuccess starts only after the modal is gone.
        await navigator.dismissModal();
        resolve();
        onCreateSuccess?.();
      };
      // Both actions take the same pair of callbacks, finish for success and resolve for failure.
      store.dispatch(
        isEditing
          ? WishlistActions.updateWishlist(wishlistCode, data, finish, resolve)
          : WishlistActions.createWishlist(data, finish, resolve),
      );
    });

  // An empty object tells the form that all is well; an error under the field's name blocks the
  // submit and belongs to that field.
  const validate = ({ wishlistName }: Fields) => {
    const error = Validation.getEmptyError(wishlistName);
    return error ? { wishlistName: error } : {};
  };

  // The title and the close button stand outside OfCustomer, so a guest, who gets the sign-in view
  // in place of the form, can still leave. The form itself starts filled in from the list when
  // editing.
  return (
    <ScrollView offsetHeader="statusbar" isKeyboardAware keyboardShouldPersistTaps="handled">
      <View style={styles.content}>
        <View style={styles.top}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t(isEditing ? "wishlist_rename_title" : "wishlist_create_title")}
          </Text>
          <Touchable
            accessibilityLabel={I18n.t("close")}
            onPress={() => void navigator.dismissModal()}
            style={styles.close}
          >
            <Image source={ThemeManager.icons.closeModal()} style={styles.closeIcon} />
          </Touchable>
        </View>
        <Text allowFontScaling style={styles.description}>
          {I18n.t(isEditing ? "wishlist_rename_description" : "wishlist_create_description")}
        </Text>
        <OfCustomer
          navigator={navigator}
          renderGuest={(signIn) => <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />}
        >
          <Form<Fields>
            onSubmit={submit}
            validate={validate}
            initialValues={
              isEditing ? { wishlistName: list?.wishlistName, isPublic: isPublic(list) } : undefined
            }
          >
            {({ handleSubmit }) => (
              <>
                <FormTextInput
                  id="wishlistName"
                  label={I18n.t("wishlist_name_label")}
                  placeholder={I18n.t("wishlist_name_placeholder")}
                  maxLength={NAME_LENGTH}
                  autoFocus
                  returnKeyType="done"
                  onSubmitEditing={() => void handleSubmit()}
                  style={styles.input}
                />
                <FormCheckbox
                  id="isPublic"
                  label={I18n.t("wishlist_public_label")}
                  subText={I18n.t("wishlist_public_description")}
                />
                <FormSubmitButton title={I18n.t(isEditing ? "save" : "wishlist_create_button")} />
              </>
            )}
          </Form>
        </OfCustomer>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: "$edgeSpacing", paddingVertical: 20 },
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexShrink: 1, fontSize: 22, fontWeight: "bold" },
  close: { padding: 8 },
  closeIcon: { width: 18, height: 18 },
  description: { marginTop: 8, marginBottom: 24, lineHeight: 20, color: "$steelColor" },
  input: { height: 48, borderWidth: 1 },
});
