import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { newsCategoryName } from "@/services/news-categories";
import { type Id, isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { PictureCardSkeleton } from "@/ui/list/picture-card";
import { Pager, type PagerHandle } from "@/ui/pager";
import { Footer, type FooterHandle } from "@/ui/screen/footer";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { ArticlesList } from "./articles-list";
import { useNewest } from "./queries";

export interface Category {
  id: Id;
  /** In Polish. */
  name: string;
}

interface Props {
  categories: readonly Category[];
  chosen: Id | undefined;
  onChoose: (category: Id) => void;
}

/** A page of news for each category, below a row with their names. */
export function NewsPages({ categories, chosen, onChoose }: Props) {
  const { t } = useLang("main");
  const footer = useRef<FooterHandle>(null);
  return (
    <View style={sharedStyles.container}>
      <TabStrip
        tabs={categories.map((category) => ({
          key: String(category.id),
          title: newsCategoryName(t, category).toUpperCase(),
        }))}
        chosen={String(chosen)}
        onChoose={onChoose}
      />
      <Lists {...{ categories, chosen, onChoose }} onScroll={(event) => footer.current?.animate(event)} />
      <Footer ref={footer} />
    </View>
  );
}

function Lists({ categories, chosen, onChoose, onScroll }: Props & { onScroll: FooterHandle["animate"] }) {
  const newest = useNewest(categories.map(({ id }) => id));
  const position = Math.max(
    0,
    categories.findIndex(({ id }) => isSameId(id, chosen)),
  );
  const pager = useRef<PagerHandle>(null);
  const shown = useRef(position);
  useEffect(() => {
    if (shown.current === position) return;
    shown.current = position;
    pager.current?.scrollTo(position);
  }, [position]);

  /** The lists that have been near the one on show. They stay, and so keep their places. */
  const near = [position - 1, position, position + 1];
  const [opened, setOpened] = useState(near);
  if (!near.every((place) => opened.includes(place))) setOpened([...opened, ...near]);

  if (!newest.data && newest.alert) return <NothingCame text={newest.alert} onRetry={newest.refetch} />;
  if (!newest.data)
    return (
      <View style={styles.waiting}>
        <PictureCardSkeleton />
        <PictureCardSkeleton />
        <PictureCardSkeleton />
      </View>
    );
  const { data, dataUpdatedAt: since } = newest;
  return (
    <Pager
      ref={pager}
      pageWidth={Common.scaleWidth}
      firstPage={position}
      onPage={(page) => {
        shown.current = page;
        const category = categories[page];
        if (category && page !== position) onChoose(category.id);
      }}
    >
      {categories.map(({ id }, place) => {
        const { [id]: entries } = data;
        return (
          <View key={id} style={sharedStyles.container} {...outOfReach(place !== position)}>
            {opened.includes(place) && (
              <ArticlesList
                categoryId={id}
                first={entries?.length ? { entries, since } : undefined}
                onScroll={onScroll}
              />
            )}
          </View>
        );
      })}
    </Pager>
  );
}

// The cards have the same places as those of the lists.
const styles = StyleSheet.create({ waiting: { flex: 1, paddingTop: 10 } });
