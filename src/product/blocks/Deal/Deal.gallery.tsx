/*
 * Shows a running deal with ample and with scarce stock, then the locked tile for one still to
 * begin. Times are reckoned from the moment of drawing.
 */
import { View } from "react-native";
import type { Story } from "../../../kit/gallery";
import { LockedDeal, type LockedDealProps } from "../LockedDeal";
import { Deal } from "./Deal";

const soon = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const stock = { gross: 100, net: 40 };

/**
 * The outer call fixes size and width; the inner one runs at drawing time. A width of 180 gives a
 * box 216 high.
 */
const locked = (size: LockedDealProps["size"], width: number) => () => (
  <View style={{ width, height: 1.2 * width }}>
    <LockedDeal {...stock} size={size} dealStarts={soon(12)} price={1299} salePrice={844} />
  </View>
);

export default {
  title: "Deal",
  states: [
    { name: "Running", render: () => <Deal {...stock} expires={soon(90)} /> },
    { name: "Almost gone", render: () => <Deal gross={100} net={3} expires={soon(3)} /> },
    { name: "Still to begin, on a tile", render: locked("small", 180) },
    { name: "Still to begin, in a row of tiles", render: locked("carousel", 150) },
  ],
} satisfies Story;
