import { Base64 } from "js-base64";
import { Suspense, useMemo } from "react";
import { StyleSheet } from "react-native";
import { parse, SvgAst } from "react-native-svg";
import type { Id } from "@/services/values";
import { Private } from "../private";
import { partsOf } from "../screen/parts-of";

interface Props {
  /** The text in the code. Without it the plate stays empty. */
  text?: Id;
  /** Or a code that the city has drawn: the data address of an SVG, which Android's `Image` can't show. */
  svg?: string;
  /** The size of the white plate around it. */
  size: number;
}

/** Scanners need a white edge around the code. */
const EDGE = 0.07;

const TextCode = partsOf(() => import("./text-code"))("TextCode");

/** A code to be scanned. It is left out of recordings of the session, since some codes let a person in. */
export function QrCode({ text, svg, size }: Props) {
  const side = size * (1 - 2 * EDGE);
  return (
    <Private accessible role="img" aria-label="QR" style={[styles.plate, { width: size, height: size }]}>
      {svg && <DrawnCode svg={svg} side={side} />}
      {text && (
        <Suspense>
          <TextCode text={String(text)} side={side} />
        </Suspense>
      )}
    </Private>
  );
}

function DrawnCode({ svg, side }: { svg: string; side: number }) {
  const code = useMemo(() => readSvg(svg), [svg]);
  return code && <SvgAst ast={code.ast} override={{ width: side, height: side, viewBox: code.viewBox }} />;
}

/** Undefined if it isn't an SVG. */
function readSvg(address: string) {
  try {
    const ast = parse(Base64.decode(address.slice(address.indexOf(",") + 1)));
    const { viewBox, width, height } = (ast?.props ?? {}) as Record<string, string | undefined>;
    // Without a view box, a code that was drawn larger than its plate would be cut off.
    return {
      ast,
      viewBox: viewBox ?? `0 0 ${Number.parseFloat(`${width}`)} ${Number.parseFloat(`${height}`)}`,
    };
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({
  plate: { alignItems: "center", justifyContent: "center", borderRadius: 10, backgroundColor: "#ffffff" },
});
