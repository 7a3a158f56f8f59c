/*
 * Stories for the two quantity tickers, in the places and states they appear in. The plain ticker
 * runs on a real stepper over local state, with a timer in the server's place, so its buttons work
 * and its waiting can be seen. The ticker for products with a choice gets fixed quantities
 * instead.
 */
import { useState } from "react";
import { useStepper } from "../../../../src/basket/useStepper";
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { InstantCustomizeQuantityTicker } from "../InstantCustomizeQuantityTicker";
import {
  InstantQuantitySelectorTicker,
  type InstantQuantitySelectorTickerProps,
} from "./InstantQuantitySelectorTicker";

/**
 * The look's props with a starting number added. That number is taken out before the rest is
 * spread, so it never reaches the ticker.
 */
type Settings = Partial<InstantQuantitySelectorTickerProps> & { from?: number };

/** Of a shop that has three, and answers after a while. */
function Example({ from = 1, ...look }: Settings) {
  const [quantity, setQuantity] = useState(from);
  const stepper = useStepper({
    quantity,
    most: 3,
    pause: 500,
    // Answers 800 ms after the call. The quantity is stored before the end is reported, so the
    // stepper doesn't end its wait on the old number.
    change: (wanted, onEnd) =>
      void setTimeout(() => {
        setQuantity(wanted);
        onEnd();
      }, 800),
  });
  // The settings are spread last, so a story could replace the style or even the stepper.
  return <InstantQuantitySelectorTicker stepper={stepper} style={{ alignSelf: "flex-start" }} {...look} />;
}

/**
 * The text appears in the story that starts from 0; with 1 in the cart the banner shows minus and
 * the number instead.
 */
const ctaProps = { ctaColor: "#C62F2F", ctaBgColor: "#FFFFFF", ctaText: "Add all" };
/**
 * Kept constant so that flex-start stays that very word in its type and fits the style prop when
 * spread.
 */
const cake = { navigator: galleryNavigator(), sku: "cake", style: { alignSelf: "flex-start" } } as const;

export default {
  title: "InstantQuantitySelectorTicker",
  states: [
    { name: "On a tile", render: () => <Example shadow /> },
    { name: "None yet", render: () => <Example from={0} shadow /> },
    { name: "As many as there are", render: () => <Example from={3} shadow /> },
    { name: "On a product's page", render: () => <Example isPDP size={40} quantityMin={1} /> },
    { name: "On a strip", render: () => <Example isReorder size={24} /> },
    { name: "On a banner", render: () => <Example isATCBanner ctaProps={ctaProps} /> },
    { name: "On a banner, none yet", render: () => <Example from={0} isATCBanner ctaProps={ctaProps} /> },
    { name: "Buying again", render: () => <Example isBuyAgain /> },
    { name: "Locked", render: () => <Example from={0} shadow disabled /> },
    { name: "Sold with a choice", render: () => <InstantCustomizeQuantityTicker {...cake} /> },
    {
      name: "With a choice, in the cart",
      render: () => <InstantCustomizeQuantityTicker {...cake} qty={3} />,
    },
    {
      name: "In a row of a list",
      render: () => <InstantCustomizeQuantityTicker {...cake} qty={2} isHorizontal />,
    },
  ],
} satisfies Story;
