import type { ImageSource } from "../kit/Image";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ChoiceField } from "./ChoiceField";
import { type Choice, openChoice } from "./openChoice";

interface Props<Entry extends Choice> {
  navigator: ScreenNavigator;
  list: readonly Entry[] | undefined;
  selected: Entry | undefined;
  /** Stands there until something is chosen. */
  placeholder: string;
  icon?: () => ImageSource;
  overlayHeight?: number;
  onSelect: (entry: Entry) => void;
}

/** Shows what is chosen out of a list, which a press opens in a sheet. */
export function ChoiceButton<Entry extends Choice>(props: Props<Entry>) {
  const { navigator, list, selected, placeholder, icon, overlayHeight, onSelect } = props;
  return (
    <ChoiceField
      text={selected?.name ?? placeholder}
      isAnswered={selected !== undefined}
      icon={icon}
      onPress={() => openChoice(navigator, { list, selected, overlayHeight, onSelect })}
    />
  );
}
