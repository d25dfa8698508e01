import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { usePages } from "@/ui/answer/use-answer";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/list/paged-list";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Band } from "../band";
import { searchStops, stopNames } from "../queries";
import type { Id } from "../records";
import { Search } from "../search";
import { useOpenStop } from "../use-open-stop";
import { useReturn } from "../use-return";

/** In alphabetical order. */
export function StopNames() {
  const { t } = useLang("transport");
  const { openName } = useOpenStop();
  const pages = usePages(stopNames);
  useReturn(pages);
  const letterAt = (i: number) => pages.data?.[i]?.name[0];
  return (
    <Search question={searchStops} onOpen={openName}>
      <PagedList
        pages={pages}
        inSight={20}
        empty={t.text("empty")}
        skeleton={<NamesSkeleton />}
        renderItem={({ item: { id, name }, index }) => (
          <StopName
            id={id}
            name={name}
            beginsLetter={letterAt(index)?.toLowerCase() !== letterAt(index - 1)?.toLowerCase()}
            onOpen={openName}
          />
        )}
      />
    </Search>
  );
}

interface Props {
  id: Id;
  name: string;
  /** No name before it has the same first letter. */
  beginsLetter: boolean;
  onOpen: (id: Id) => void;
}

const StopName = memo(function StopName({ id, name, beginsLetter, onOpen }: Props) {
  return (
    <>
      {beginsLetter && (
        <Band>
          <Icon picture="transport/stops" style={styles.icon} />
          <Text kind="strong">{name[0]}</Text>
        </Band>
      )}
      <Pressable role="button" onPress={() => onOpen(id)} style={styles.name}>
        <Text kind="body">{name}</Text>
      </Pressable>
    </>
  );
});

const NamesSkeleton = () => (
  <View style={styles.skeleton}>
    <SkeletonBone containerStyle={styles.band} />
    {[150, 210, 120, 180].map((width) => (
      <SkeletonBone key={width} containerStyle={[styles.bone, { width }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  name: { minHeight: 46, justifyContent: "center", paddingHorizontal: EDGE },
  skeleton: { gap: 24, paddingBottom: 24 },
  band: { height: 34 },
  bone: { height: 20, marginHorizontal: EDGE },
});
