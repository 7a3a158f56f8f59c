/*
 * Shows the offer of a bank card in the component gallery, as it looks in the checkout, with
 * made-up texts, benefits and pictures. The navigator is the gallery's own, as no real screen
 * surrounds the offer.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { ApplyCard } from "./ApplyCard";

const applyCard = {
  code: "zarn-card",
  title: "Get the Zarn card with this order",
  description: "No yearly fee. Your bank calls you within two days.",
  benefits: [
    { icon: "https://cdn.zarn.example/emoji/1f4b0.png", text: "5% back on everything here" },
    { icon: "https://cdn.zarn.example/emoji/2708-fe0f.png", text: "Lounges at 900 airports" },
  ],
  cardImage: "https://cdn.zarn.example/emoji/1f4b3.png",
  moreInfoUrl: "https://palm-bank.example/zarn-card",
  terms: "The bank's terms apply.",
};

function Offer() {
  // The card gets its selection from outside, so the story has to hold it; with a fixed value a
  // press would change nothing.
  const [isSelected, setSelected] = useState(false);
  return (
    <ApplyCard
      applyCard={applyCard}
      applySelected={isSelected}
      onApplyCard={() => setSelected(!isSelected)}
      navigator={galleryNavigator()}
    />
  );
}

export default {
  title: "ApplyCard",
  isWide: true,
  states: [{ name: "In the checkout", render: () => <Offer /> }],
} satisfies Story;
