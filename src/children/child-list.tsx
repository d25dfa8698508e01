import { FlatList, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { useOpenedEntry } from "@/ui/list/use-opened-entry";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ActionTiles } from "./action-tiles";
import { type KindergartenChild, nameOf, type PageName, pageIcons, pagesOf } from "./child";
import { PersonRow } from "./person-row";
import { useChildren } from "./queries";

interface Props {
  onPage: (child: KindergartenChild, page: PageName) => void;
}

/** The children. The open row has the buttons for the child's pages. */
export function ChildList({ onPage }: Props) {
  const { t } = useLang("children");
  const { data, alert, refetch } = useChildren();
  const { list, openedId, toggle } = useOpenedEntry(data);
  if (!data && alert) return <NothingCame text={alert} onRetry={refetch} />;
  if (data?.length === 0)
    return (
      <View style={styles.middle}>
        <Text kind="entry" style={styles.nobody}>
          {t.text("no_children")}
        </Text>
      </View>
    );
  return (
    <FlatList
      ref={list}
      style={LayoutStyles.get().landscapeWidth66}
      data={data}
      extraData={openedId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: child }) => {
        const isOpen = isSameId(child.id, openedId);
        return (
          <>
            <PersonRow names={nameOf(child)} isOpen={isOpen} onPress={() => toggle(child.id)} />
            {isOpen && (
              <ActionTiles
                tiles={pagesOf(child).map((page) => ({
                  icon: pageIcons[page],
                  label: t.text(page),
                  onPress: () => onPage(child, page),
                }))}
              />
            )}
            <Separator />
          </>
        );
      }}
      ListEmptyComponent={<SkeletonBones count={5} style={styles.bone} />}
    />
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: "center" },
  nobody: { textAlign: "center" },
  bone: { height: 72, marginTop: 10, marginHorizontal: 20 },
});
