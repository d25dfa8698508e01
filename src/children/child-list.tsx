import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ActionTiles } from "./action-tiles";
import { type KindergartenChild, nameOf, type PageName, pageIcons, pagesOf } from "./child";
import { PersonRow } from "./person-row";
import { useChildren } from "./queries";

interface Props {
  opened: Id | undefined;
  onOpen: (child: Id | undefined) => void;
  onPage: (child: KindergartenChild, page: PageName) => void;
}

/** The children. The open row has the buttons for the child's pages. */
export function ChildList({ opened, onOpen, onPage }: Props) {
  const { t } = useLang("children");
  const { data, alert, refetch } = useChildren();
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
    <ScrollView style={LayoutStyles.get().landscapeWidth66}>
      {data ? (
        data.map((child) => {
          const isOpen = isSameId(child.id, opened);
          return (
            <View key={child.id}>
              <PersonRow
                names={nameOf(child)}
                isOpen={isOpen}
                onPress={() => onOpen(isOpen ? undefined : child.id)}
              />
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
            </View>
          );
        })
      ) : (
        <SkeletonBones count={5} style={styles.bone} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: "center" },
  nobody: { textAlign: "center" },
  bone: { height: 72, marginTop: 10, marginHorizontal: 20 },
});
