/*
 * Encodes a short text as a QR code and packs it into a greyscale PNG, with zlib as its only help.
 * `bitsOf` turns the text into data and correction bits, `draw` lays them into the grid, and
 * `qrCode` enlarges the grid and wraps it in PNG chunks. In `draw` the fixed patterns must come
 * first, because the data fills whatever cells are still undefined.
 */
import { crc32, deflateSync } from "node:zlib";

/** The smallest QR code, with its lowest error correction: room for 17 letters of English. */
const side = 21;
/**
 * A text of 17 letters fills this exactly: 4 bits of mode, 8 of length, 136 of text and 4 to end
 * make 152 bits, or 19 bytes.
 */
const dataBytes = 19;
/** What the level and the mask are known by. */
const format = "111011111000100";

/** x^7 and its lower powers over the field that QR codes reckon in. */
const generator = [127, 122, 154, 164, 11, 68, 117];

/**
 * Multiplies without carries, from the highest bit of `other` down. Whenever a shift pushes a bit
 * out of the byte, 0x11d brings the product back below 256: 0x80 times 2 gives 0x100 ^ 0x11d =
 * 0x1d.
 */
function multiply(one: number, other: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit--) {
    product = (product << 1) ^ (product & 0x80 ? 0x11d : 0);
    if ((other >> bit) & 1) product ^= one;
  }
  return product;
}

/**
 * The remainder of a long division by the generator, whose leading 1 is left out of the table.
 * `rest` keeps seven bytes throughout: each step drops the first and moves a zero in at the end.
 */
function correctionOf(data: number[]): number[] {
  let rest = generator.map(() => 0);
  for (const byte of data) {
    const [first = 0, ...others] = rest;
    const factor = byte ^ first;
    rest = [...others, 0].map((value, index) => value ^ multiply(generator[index] ?? 0, factor));
  }
  return rest;
}

function bitsOf(text: string): string {
  const binary = (value: number, length: number) => value.toString(2).padStart(length, "0");
  const bytes = [...Buffer.from(text, "latin1")];
  // The head and the end add 16 bits, so the message is whole bytes at any length. "A" becomes
  // 0x40, 0x14, 0x10.
  const message = `0100${binary(bytes.length, 8)}${bytes.map((byte) => binary(byte, 8)).join("")}0000`;
  const data = (message.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2));
  // Fills up with 0xec and 0x11 by turns; the XOR flips one into the other.
  for (let pad = 0xec; data.length < dataBytes; pad ^= 0xec ^ 0x11) data.push(pad);
  return [...data, ...correctionOf(data)].map((byte) => binary(byte, 8)).join("");
}

/** True where the code is dark. */
function draw(text: string): boolean[][] {
  const cells: (boolean | undefined)[][] = Array.from({ length: side }, () => Array(side).fill(undefined));
  const set = (row: number, column: number, isDark: boolean) => {
    const line = cells[row];
    if (line && column >= 0 && column < side) line[column] = isDark;
  };
  for (const [top, start] of [
    [0, 0],
    [0, side - 7],
    [side - 7, 0],
  ] as const) {
    // Runs one cell beyond the 7 by 7 mark to draw its light border, ring 4. `set` drops what
    // falls outside the grid.
    for (let row = -1; row <= 7; row++) {
      for (let column = -1; column <= 7; column++) {
        const ring = Math.max(Math.abs(row - 3), Math.abs(column - 3));
        set(top + row, start + column, ring !== 2 && ring !== 4);
      }
    }
  }
  for (let at = 8; at < side - 8; at++) {
    set(6, at, at % 2 === 0);
    set(at, 6, at % 2 === 0);
  }
  // The format is written twice: round the top left mark, stepping over the timing lines at 6, and
  // split between the other two marks.
  [...format].forEach((bit, index) => {
    const isDark = bit === "1";
    if (index < 8) set(8, index < 6 ? index : index + 1, isDark);
    else set(index === 8 ? 7 : 14 - index, 8, isDark);
    if (index < 7) set(side - 1 - index, 8, isDark);
    else set(8, side - 15 + index, isDark);
  });
  set(side - 8, 8, true);

  const bits = bitsOf(text);
  let next = 0;
  // Goes in strips two columns wide from the right edge, up one and down the next.
  for (let right = side - 1, isUp = true; right > 0; right -= 2, isUp = !isUp) {
    // The column of the timing marks is no part of the way.
    if (right === 6) right -= 1;
    for (let step = 0; step < side; step++) {
      const row = isUp ? side - 1 - step : step;
      for (const column of [right, right - 1]) {
        if (cells[row]?.[column] !== undefined) continue;
        // Flips the bit where row and column add up to an even number. This mask must be the one
        // that `format` names, or readers undo the wrong one.
        set(row, column, (bits[next] === "1") !== ((row + column) % 2 === 0));
        next += 1;
      }
    }
  }
  return cells.map((line) => line.map(Boolean));
}

/**
 * The length counts the data alone, but the checksum covers the type as well.
 */
function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** A PNG of a text of up to 17 letters, with the white margin that scanners need. */
export function qrCode(text: string, scale = 12): Buffer {
  const size = (side + 8) * scale;
  const cells = draw(text);
  const rows = Array.from({ length: size }, (_, y) => {
    // Four cells of margin on each side: indices outside the grid find nothing and come out white.
    const line = cells[Math.floor(y / scale) - 4];
    const dots = Array.from({ length: size }, (_dot, x) => (line?.[Math.floor(x / scale) - 4] ? 0 : 255));
    // Each row of a PNG opens with its filter type; 0 means unfiltered.
    return Buffer.from([0, ...dots]);
  });
  const head = Buffer.alloc(13);
  head.writeUInt32BE(size, 0);
  head.writeUInt32BE(size, 4);
  // Eight bits a pixel. The bytes left at zero include the colour type, greyscale.
  head.writeUInt8(8, 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk("IHDR", head),
    chunk("IDAT", deflateSync(Buffer.concat(rows))),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}
