/*
 * Serves simple furniture models, built anew for each request: boxes become a USD scene as text,
 * and the text goes into a zip archive with one uncompressed file. modelOf and the route both go
 * by the product's icon, so an address is given out just for icons that have a shape.
 */
import { crc32 } from "node:zlib";
import { products } from "./catalog/products";
import { iconOf } from "./catalog/symbols";
import { file, notFound, type Routes } from "./http";
import { cdn } from "./pictures/addresses";

/** Boxes in metres: the middle, and half of the size. */
type Box = readonly [x: number, y: number, z: number, width: number, height: number, depth: number];

/**
 * Heights are halves, and the middle stands at that half, so legs start on the floor. The chair's
 * reach from 0 to 0.44, where its seat begins (0.46 - 0.02).
 */
const legs = (x: number, z: number, height: number): Box[] =>
  [-1, 1].flatMap((side) => [-1, 1].map((end): Box => [x * side, height, z * end, 0.02, height, 0.02]));

/** What can be tried at home, by the picture that stands for it. */
const shapes: Record<string, readonly Box[]> = {
  [iconOf("🪑")]: [
    [0, 0.46, 0, 0.22, 0.02, 0.22],
    [0, 0.72, -0.2, 0.22, 0.24, 0.02],
    ...legs(0.2, 0.2, 0.22),
  ],
  [iconOf("🛋️")]: [
    [0, 0.3, 0, 1, 0.15, 0.42],
    [0, 0.6, -0.36, 1, 0.3, 0.1],
    [-0.95, 0.45, 0, 0.08, 0.25, 0.42],
    [0.95, 0.45, 0, 0.08, 0.25, 0.42],
  ],
  [iconOf("🛏️")]: [
    [0, 0.3, 0, 0.8, 0.15, 1],
    [0, 0.6, -1, 0.8, 0.5, 0.05],
  ],
};

/**
 * A cube of size 2 runs from -1 to 1, so scaling by half a size gives the full one. The scale has
 * to stay last in the order: it then works on the cube before the move and leaves the middle where
 * it was.
 */
const scene = (boxes: readonly Box[]) => `#usda 1.0
(defaultPrim = "Product"
metersPerUnit = 1
upAxis = "Y")
def Xform "Product" {
${boxes
  .map(
    ([x, y, z, width, height, depth], index) => `  def Cube "Part${index}" {
    double size = 2
    double3 xformOp:translate = (${x}, ${y}, ${z})
    float3 xformOp:scale = (${width}, ${height}, ${depth})
    uniform token[] xformOpOrder = ["xformOp:translate", "xformOp:scale"]
  }`,
  )
  .join("\n")}
}
`;

/** The file's text as it stands, from a place that 64 divides: viewers read it without unpacking. */
function pack(name: string, text: string): Buffer {
  const data = Buffer.from(text);
  // Before the data come 30 bytes of header, the name and 4 bytes of the extra field.
  // "product.usda" makes that 46, so 18 zeros follow and the data starts at 64. Lengths count
  // characters, so names must be plain ASCII.
  const room = (64 - ((30 + name.length + 4) % 64)) % 64;
  const extra = Buffer.alloc(4 + room);
  extra.writeUInt16LE(0x1986, 0);
  extra.writeUInt16LE(room, 2);
  // The fields that the entry and the listing share. The method stays 0, stored, which is why both
  // sizes are the same. Just the entry's copy gets an extra length, as the listing has no such
  // field.
  const facts = Buffer.alloc(26);
  facts.writeUInt16LE(10, 0);
  facts.writeUInt32LE(crc32(data), 10);
  facts.writeUInt32LE(data.length, 14);
  facts.writeUInt32LE(data.length, 18);
  facts.writeUInt16LE(name.length, 22);
  const atEntry = Buffer.from(facts);
  atEntry.writeUInt16LE(extra.length, 24);
  const entry = Buffer.concat([Buffer.from("PK\x03\x04"), atEntry, Buffer.from(name), extra, data]);
  const listed = Buffer.concat([
    Buffer.from("PK\x01\x02\x0a\x00"),
    facts,
    Buffer.alloc(14),
    Buffer.from(name),
  ]);
  const end = Buffer.alloc(22);
  end.write("PK\x05\x06", "latin1");
  end.writeUInt16LE(1, 8);
  end.writeUInt16LE(1, 10);
  end.writeUInt32LE(listed.length, 12);
  // The listing starts right behind the entry.
  end.writeUInt32LE(entry.length, 16);
  return Buffer.concat([entry, listed, end]);
}

/** Where a product's model is; nothing where it has none. */
export const modelOf = ({ sku, icon }: { sku: string; icon: string }): string | undefined =>
  Object.hasOwn(shapes, icon) ? `${cdn}/model/${sku}.usdz` : undefined;

export const routes: Routes = {
  "GET /model/*": ({ rest }) => {
    const { icon = "" } = products.find(({ sku }) => `${sku}.usdz` === rest) ?? {};
    const shape = Object.hasOwn(shapes, icon) ? shapes[icon] : undefined;
    if (!shape) throw notFound();
    return file("model/vnd.usdz+zip", pack("product.usda", scene(shape)));
  },
};
