/*
 * Draws the instalment tag and the server's message about cards beneath the title of the card
 * method. Both come from the store, so the component takes no props.
 */
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { EMITagTypes } from "../../store/statuses";
import { EMITag } from "../EMITag";
import { styles } from "./styles";

/** What the server says about paying this order by card. */
export function CardNotes() {
  const emi = useAppSelector(({ settings }) => settings.emi);
  const { invoice, selectCards, noCardsMessage } = useAppSelector(({ checkout }) => checkout);
  // Only an explicit `false` hides the tag; while `selectCards` is absent, it is drawn.
  return (
    <>
      {selectCards === false ? null : (
        <EMITag
          emi={emi}
          price={invoice?.total}
          type={EMITagTypes.CHECKOUT}
          showIcon={false}
          style={styles.tag}
          textStyle={styles.tagText}
        />
      )}
      {noCardsMessage ? (
        <Text allowFontScaling style={styles.note}>
          {noCardsMessage}
        </Text>
      ) : null}
    </>
  );
}
