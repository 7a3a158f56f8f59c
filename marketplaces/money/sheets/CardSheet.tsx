import { type ReactNode, type Ref, useEffect } from "react";
import { ScrollView } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Loader } from "../../../src/kit/Loader";
import { Overlay, type OverlayHandle } from "../../../src/kit/Overlay";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { WhenOnline } from "../../../src/ordering/WhenOnline";
import { MoneyAddBankCardForm } from "../cards/MoneyAddBankCardForm";
import { MoneyChangeBankCardRadioGroup } from "../cards/MoneyChangeBankCardRadioGroup";
import { sheetStyles } from "../details/MoneySheet";
import { ErrorLine } from "../ErrorLine";
import { MoneyApiError } from "../MoneyApiError";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import MoneyThemeManager from "../theme/MoneyTheme";
import { CardRow, NextRow } from "./rows";
import { styles } from "./styles";
import { type ChosenCard, useCards } from "./useCards";

interface CardSheetProps {
  ref: Ref<OverlayHandle>;
  navigator: ScreenNavigator;
  title: string;
  subtitle?: string;
  /** What the card is charged. */
  amount: number;
  /** Customers with cards choose one at once. */
  opensChooser?: boolean;
  /** Stands above the cards once they are there. */
  above?: ReactNode;
  /** Pays without a card. It stands there until one is chosen. */
  otherWay?: ReactNode;
  /** Stands beneath the chosen card. */
  note?: ReactNode;
  /** In place of the cards, where there is nothing for them to pay. */
  withoutCard?: ReactNode;
  /** What the card is charged is being looked up. */
  isWeighing?: boolean;
  isPaying: boolean;
  /** Why the last try failed. */
  error: string;
  onPay: (card: ChosenCard) => void;
  /** The customer is about to choose anew: what failed before is past. */
  onChoose: () => void;
  /** The form for a new card has come. */
  onForm?: () => void;
}

/** Has a saved card pay, or a new one. Nobody closes it while the payment is on its way. */
export function CardSheet(props: CardSheetProps) {
  const { ref, navigator, opensChooser = false, isPaying, onForm } = props;
  const cards = useCards(opensChooser);
  const isForm = cards.panel === "form";
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each time that the form comes
  useEffect(() => {
    if (isForm) onForm?.();
  }, [isForm]);

  const draw = () => {
    if (props.withoutCard) return <Summary {...props} cards={cards} />;
    if (isForm) return <MoneyAddBankCardForm onCardCreated={cards.add} onBack={cards.closePanel} />;
    if (cards.panel === "chooser" && cards.cards) {
      return (
        <MoneyChangeBankCardRadioGroup
          paymentCards={cards.cards}
          firstId={cards.firstId}
          onCardSelected={(id, cvv, brand) => cards.choose({ id, cvv, brand })}
          onAddNewCard={() => cards.openPanel("form")}
          onBack={cards.closePanel}
        />
      );
    }
    return <Summary {...props} cards={cards} />;
  };
  return (
    <Overlay
      scrollsItself
      ref={ref}
      navigator={navigator}
      accessibilityLabel={props.title}
      shouldHandleKeyboard
      canBeClosed={!isPaying}
      hideCloseButton={isPaying}
      contentContainerStyle={sheetStyles.sheet}
    >
      {draw}
    </Overlay>
  );
}

function Summary(props: CardSheetProps & { cards: ReturnType<typeof useCards> }) {
  const { title, subtitle, cards } = props;
  const areCardsThere = cards.cards !== undefined && cards.error === undefined && !cards.isLoading;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={sheetStyles.content}>
      <Text allowFontScaling accessibilityRole="header" style={sheetStyles.title}>
        {title}
      </Text>
      {subtitle ? (
        <Text allowFontScaling style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
      {props.withoutCard ?? (
        <>
          {areCardsThere ? props.above : null}
          <Payment {...props} />
        </>
      )}
    </ScrollView>
  );
}

function Payment(props: CardSheetProps & { cards: ReturnType<typeof useCards> }) {
  const { cards, amount, isPaying, isWeighing, error, onPay } = props;
  const { chosen } = cards;
  const loader = <Loader color={MoneyThemeManager.colors.moneyPurple()} style={styles.loader} />;
  if (cards.error !== undefined) {
    return (
      <MoneyApiError
        hideImage
        title={cards.error}
        onRetry={() => void cards.reload()}
        isButtonLoading={cards.isLoading}
      />
    );
  }
  if (!cards.cards || cards.isLoading) return loader;
  if (cards.cards.length === 0) {
    return <NextRow title={I18n.t("money_add_card_proceed")} onPress={() => cards.openPanel("form")} />;
  }
  const openChooser = () => {
    props.onChoose();
    cards.openPanel("chooser");
  };
  const failure = <ErrorLine text={error} />;
  const card = cards.cards.find(({ id }) => id === chosen?.id);
  if (!card || !chosen?.cvv) {
    if (isPaying) return loader;
    return (
      <>
        {failure}
        {props.otherWay}
        <NextRow title={I18n.t("money_choose_card_proceed")} onPress={openChooser} />
      </>
    );
  }
  return (
    <>
      <CardRow card={card} amount={amount} isFixed={isPaying} onChange={openChooser} />
      {props.note}
      {failure}
      <WhenOnline style={styles.offline}>
        <MoneyPrimaryButton
          title={I18n.t("money_finish_payment").toUpperCase()}
          isLoading={isPaying || isWeighing}
          onPress={() => onPay(chosen)}
        />
      </WhenOnline>
    </>
  );
}
