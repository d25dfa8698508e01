import {
  Children,
  createContext,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from "react";
import { StyleSheet, View } from "react-native";
import { BusyLayer } from "../answer/busy";
import { FocusOnChange } from "../screen/focus";
import { outOfReach } from "../screen/out-of-reach";
import { Back } from "../screen/use-screen";
import { sharedStyles } from "../styles";
import { Opened } from "./opened";
import { PageShown, usePageShown } from "./shown";

// biome-ignore lint/suspicious/noExplicitAny: the callers know the type of their pages
const OpenedContext = createContext(new Opened<any>());

/** Opens and closes pages in the nearest `Pages` around. The caller isn't drawn anew when that changes `all`. */
export const useOpened = <Page = ReactElement>(): Opened<Page> => useContext(OpenedContext);

interface Props<Page> {
  children: ReactNode;
  /** Draws what was opened, if that is data and not elements. */
  draw?: (all: readonly Page[]) => ReactNode;
}

/**
 * Pages that lie over each other: the last child is on top, until something is opened. What is covered stays as it is. The
 * back button closes what was opened last.
 *
 *     <Pages><Kinds /></Pages>
 *
 *     const { open } = useOpened(); // anywhere in it
 *     open(<OfferPage offer={offer} />); // keeps these properties until it closes: what may change, it reads by itself
 *
 * If a component's own state says what is open, that is a further child:
 *
 *     {isMapOpen && <Back onBack={closeMap} />}
 *     <Pages>
 *       <Fields />
 *       {isMapOpen && <LocationPicker />}
 *     </Pages>
 */
export function Pages<Page = ReactElement>({ children, draw = (all) => all as ReactNode }: Props<Page>) {
  const [opened] = useState(() => new Opened<Page>());
  const all = useSyncExternalStore(opened.subscribe, () => opened.all);
  const isBusy = useSyncExternalStore(opened.subscribe, () => opened.isBusy);
  // Once the pages are gone, answers that are still on their way open nothing and report no failure.
  useEffect(() => () => opened.set([]), [opened]);
  const pages = Children.toArray([children, draw(all)]) as ReactElement[];
  const top = pages.at(-1)?.key;
  return (
    <OpenedContext value={opened}>
      <View style={sharedStyles.container}>
        {/* Before the pages, so that the back button first closes what is open in one of them. */}
        {all.length > 0 && <Back onBack={opened.back} />}
        {pages.map((page) => (
          <Layer key={page.key} isCovered={page.key !== top}>
            {page}
          </Layer>
        ))}
        {isBusy && <Back onBack={opened.back} />}
        {isBusy && <BusyLayer />}
        <FocusOnChange of={top} />
      </View>
    </OpenedContext>
  );
}

function Layer({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const isShown = usePageShown();
  return (
    <View style={[StyleSheet.absoluteFill, isCovered && styles.covered]} {...outOfReach(isCovered)}>
      <PageShown value={isShown && !isCovered}>{children}</PageShown>
    </View>
  );
}

const styles = StyleSheet.create({ covered: { opacity: 0 } });
