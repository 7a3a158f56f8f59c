/*
 * Shows Seller in two states built on one base offer: with ratings, and with a note but no
 * ratings. The base needs its store_name, as Seller draws nothing without one.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { Seller } from "./Seller";

const offer = { offer_code: "1", store_name: "Stride", partner_code: "p-stride" };
/**
 * Covers the three ways to draw a figure: as_described_rate as a bar, partner_since as coloured
 * text, and fast as a plain badge.
 */
const partner_ratings_sellerlab = {
  partner_rating: 4.6,
  positive_seller_rating: 93,
  metrics: [
    { metric: "as_described_rate", title: "As described", value: 93, color: "#1F7A3D" },
    { metric: "partner_since", title: "With us for", value: 4, color: "#2F56C9" },
  ],
  badges: [{ metric: "fast", title: "Quick to send" }],
};

export default {
  title: "Seller",
  states: [
    {
      name: "Known",
      render: () => <Seller navigator={galleryNavigator()} offer={{ ...offer, partner_ratings_sellerlab }} />,
    },
    {
      name: "New, with a note",
      render: () => (
        <Seller navigator={galleryNavigator()} offer={{ ...offer, note: "Ships with a gift bag." }} />
      ),
    },
  ],
} satisfies Story;
