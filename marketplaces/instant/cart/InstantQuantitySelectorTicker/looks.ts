/*
 * Turns the flags of a ticker into icons, colours and boxes, so that the component can draw
 * without knowing where it stands. The branches are tried from top to bottom and the first that
 * fits wins; without a flag the look of a product tile remains. The ticker's props are imported as
 * a type, which keeps the two modules from loading each other in a circle.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { ImageSource } from "../../../../src/kit/Image";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantQuantitySelectorTickerProps } from "./InstantQuantitySelectorTicker";
import { styles } from "./styles";

interface Icon {
  source: ImageSource;
  /** Drawn in the look's colour. */
  isTinted?: boolean;
  /** Paler while its button can't be pressed. */
  isFaded?: boolean;
}

/**
 * The optional styles are laid over the ticker's basic ones and may be left out.
 */
export interface Look {
  plus: Icon;
  minus: Icon;
  iconSize: number;
  color: string;
  loaderColor: string;
  box?: ViewStyle;
  busy?: ViewStyle;
  quantity?: TextStyle;
}

/** What a stepper looks like where it stands, with as many as it has. */
export function lookOf(props: InstantQuantitySelectorTickerProps): Look {
  const { stepper, ctaProps, isPDP, isReorder, isATCBanner, isBuyAgain } = props;
  const { count, isFull } = stepper;
  const { icons, colors } = ThemeManager;
  const color = colors.instantCTAColor();
  // The look changes at 1, where strips, banners and tiles show a bin instead of a minus.
  const isLast = count === 1;

  // Comes first, so isPDP together with isReorder still gives this look.
  if (isPDP || isBuyAgain) {
    // When full, buying again changes the icon, while the product page keeps the plain plus and
    // shows it by paling alone.
    const plus = isBuyAgain && isFull ? icons.instantQuantityTickerDisabled() : icons.plusTicker();
    return {
      plus: { source: plus, isTinted: true, isFaded: true },
      minus: { source: icons.minusTicker(), isTinted: true, isFaded: true },
      iconSize: 16,
      color,
      loaderColor: colors.whiteColor(),
      box: styles.outlined,
      busy: styles.disc,
      quantity: isPDP ? styles.large : undefined,
    };
  }
  if (isReorder || isATCBanner) {
    // Only a banner brings a colour of its own. Without one the icons stay untinted, and the
    // number and the loader fall back on the usual colour.
    const own = isATCBanner ? ctaProps?.ctaColor : undefined;
    const isTinted = Boolean(own);
    // A strip's plus isn't paled when full, as its icon already changes; a banner's is. There is
    // no disc behind the loader here, so it takes the colour of the number.
    return {
      plus: {
        source: isFull ? icons.instantReorderPlusTickerDisabled() : icons.instantReorderPlusTicker(),
        isTinted,
        isFaded: isATCBanner,
      },
      minus: {
        source: isLast ? icons.instantReorderTickerTrash() : icons.instantReorderMinusTicker(),
        isTinted,
        isFaded: true,
      },
      iconSize: isATCBanner ? 16 : 12,
      color: own ?? color,
      loaderColor: own ?? color,
      box: isATCBanner ? { ...styles.banner, backgroundColor: ctaProps?.ctaBgColor } : styles.outlined,
    };
  }
  // The icons are drawn as they are, without a tint. The white loader needs the disc behind it to
  // be seen on the white box.
  return {
    plus: {
      source: isFull ? icons.instantQuantityTickerDisabled() : icons.plusTicker(),
      isFaded: true,
    },
    minus: { source: isLast ? icons.instantQuantityTickerTrash() : icons.minusTicker(), isFaded: true },
    iconSize: 16,
    color,
    loaderColor: colors.whiteColor(),
    busy: styles.disc,
  };
}
