import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { AppButton } from "../button/app-button";
import { Pager, type PagerHandle } from "../pager";
import { LayoutStyles } from "../styles";
import { Text } from "../text";
import { State } from "./state";

const pages = Array.from({ length: 12 }, (_, page) => page);

export function Pagers() {
  const { width } = LayoutStyles.get().fieldsContainer;
  const pager = useRef<PagerHandle>(null);
  const [shown, setShown] = useState(4);
  const [held, setHeld] = useState<number[]>([]);
  const go = (page: number, how: "scrollTo" | "jumpTo") => () => {
    setShown(page);
    pager.current?.[how](page);
  };
  return (
    <>
      <State name={`page ${shown}; holds ${[...held].sort((one, other) => one - other).join(", ")}`}>
        <View style={styles.pager}>
          <Pager ref={pager} pageWidth={width} firstPage={4} onlyNear onPage={setShown}>
            {pages.map((page) => (
              <Page key={page} number={page} onHeld={setHeld} />
            ))}
          </Pager>
        </View>
      </State>
      <AppButton text="To the next page" onPressInstant onPress={go(shown + 1, "scrollTo")} />
      <AppButton text="At once to the last page" onPressInstant onPress={go(11, "jumpTo")} />
      <State name="narrow pages, all of them held">
        <View style={styles.pager}>
          <Pager pageWidth={width / 2} inset={width / 4} onPage={() => {}}>
            {pages.map((page) => (
              <Page key={page} number={page} />
            ))}
          </Pager>
        </View>
      </State>
    </>
  );
}

interface PageProps {
  number: number;
  onHeld?: (change: (held: number[]) => number[]) => void;
}

function Page({ number, onHeld }: PageProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  useEffect(() => {
    onHeld?.((held) => [...held, number]);
    return () => onHeld?.((held) => held.filter((other) => other !== number));
  }, [number, onHeld]);
  return (
    <View style={[styles.page, { backgroundColor: shapes.semitransparentBorder }]}>
      <Text colour="light" style={styles.number}>
        {number}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { height: 140, marginTop: 8 },
  page: { flex: 1, alignItems: "center", justifyContent: "center", marginHorizontal: 5, borderRadius: 12 },
  number: { fontSize: 40 },
});
