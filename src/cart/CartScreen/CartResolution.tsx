/*
 * Shows the question the server has put into the store, with the slots and items it concerns, and
 * a button for each answer. Pressing one runs act, which goes to checkout, opens the address
 * selection or loads the cart again. Nearly every field may be absent, so each part is drawn only
 * when it has something to show, and there is always at least one button.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { OrderItem } from "../../orders/OrderItem";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { BundleItem } from "../BundleItem";
import type { ResolutionAction, ResolutionData } from "../CartData";
import type { CartBodyProps } from "./CartBody";
import { resolutionStyles as styles } from "./styles";

type Props = Pick<CartBodyProps, "navigator" | "load" | "onCheckout">;

/**
 * The text may come under either name; label wins, and an empty string means there is none.
 */
const labelOf = ({ label, title }: ResolutionAction) => label || title || "";
/**
 * Emphasis also comes in two forms, a style by name or a flag of its own.
 */
const isEmphasised = ({ style, styleEmphasis }: ResolutionAction) => style === "emphasis" || styleEmphasis;

/** What changes about the delivery. */
function Slots({ oldSlot, newSlot }: Pick<ResolutionData, "oldSlot" | "newSlot">) {
  // With an old slot alone, the text that the slot is gone takes the place of the new one; with
  // neither, nothing is drawn.
  if (!oldSlot && !newSlot) return null;
  return (
    <View style={styles.slots}>
      {oldSlot ? <Text style={styles.oldSlot}>{oldSlot}</Text> : null}
      {newSlot ? (
        <Text style={styles.newSlot}>{newSlot}</Text>
      ) : (
        <Text style={styles.newSlot}>{I18n.t("cart_slot_gone")}</Text>
      )}
    </View>
  );
}

/** The server asks something before the cart can go on: what it is about, and the customer's choices. */
export function CartResolution({ navigator, load, onCheckout }: Props) {
  // A missing resolution becomes an empty object, which ends as the general error text and the
  // button back.
  const resolution: ResolutionData = useAppSelector(({ cart }) => cart.resolution) ?? {};
  const { title, description } = resolution;
  // A question with a title speaks for itself.
  const message =
    resolution.message || resolution.error || (title ? "" : I18n.t("common_something_went_wrong"));
  // An answer without text would be a blank button, so it is dropped; labelOf returns "" for it,
  // which filter takes as false.
  const actions = present(resolution.actions).filter(labelOf);

  /** However it ends, the cart comes back up to date: at once, or when the customer returns to it. */
  const act = ({ action }: ResolutionAction) => {
    // Any action not named here, "reload" as well as a missing one, ends in load().
    if (action === "goto-checkout") onCheckout();
    else if (action === "reset-address" || action === "change-address") {
      // Nothing is loaded on this path; the modal covers the cart, and the refresh is left to the
      // return from it.
      void navigator.showModal({
        screen: "zarn.AddressSelectScreen",
        passProps: { isGlobalAddressChange: true },
      });
    } else load();
  };
  // Used when no answer is left to offer, so the customer is never stuck. It has no action, so
  // pressing it loads the cart.
  const wayOn: ResolutionAction = { label: I18n.t("cart_resolution_back"), styleEmphasis: true };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {message ? <Text style={styles.strip}>{message}</Text> : null}
        {title ? (
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
        ) : null}
        {description ? <Text style={styles.description}>{description}</Text> : null}
        <Slots {...resolution} />
        {present(resolution.items).map((item) =>
          item.kind === "bundle" ? (
            <BundleItem key={item.bundleCode} bundle={item} navigator={navigator} isClickable={false} />
          ) : (
            <OrderItem key={item.offerCode} item={item} isClickable={false} isCart style={styles.item} />
          ),
        )}
      </ScrollView>
      <View style={styles.actions}>
        {(actions.length > 0 ? actions : [wayOn]).map((action) => (
          <Button
            key={labelOf(action)}
            title={labelOf(action)}
            onPress={() => act(action)}
            style={[styles.action, isEmphasised(action) && styles.emphasis]}
            textStyle={[styles.actionText, isEmphasised(action) && styles.emphasisText]}
          />
        ))}
      </View>
    </View>
  );
}
