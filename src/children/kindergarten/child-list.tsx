import { pictures } from "@assets/pictures";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { CachedSvgImage } from "@/ui/icon";
import { NothingCame } from "@/ui/nothing-came";
import { Pressable } from "@/ui/pressable";
import { Separator } from "@/ui/separator";
import { SkeletonBone } from "@/ui/skeleton";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type KindergartenChild, nameOf } from "./child";
import { type PageName, pages, pagesOf } from "./pages";
import { PersonRow } from "./person-row";
import { useChildren } from "./queries";

interface Props {
  opened: Id | undefined;
  onOpen: (child: Id | undefined) => void;
  onPage: (child: KindergartenChild, page: PageName) => void;
}

/** One child at a time offers its pages. */
export function ChildList({ opened, onOpen, onPage }: Props) {
  const { t } = useLang("children");
  const { data, alert, refetch } = useChildren();
  if (!data && alert) return <NothingCame text={alert} onRetry={refetch} leadsOut />;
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
      {data
        ? data.map((child) => {
            const isOpen = isSameId(child.id, opened);
            return (
              <View key={child.id}>
                <PersonRow
                  names={nameOf(child)}
                  isOpen={isOpen}
                  onPress={() => onOpen(isOpen ? undefined : child.id)}
                />
                {isOpen && <PageButtons child={child} onPage={(page) => onPage(child, page)} />}
                <Separator />
              </View>
            );
          })
        : [1, 2, 3, 4, 5].map((row) => <SkeletonBone key={row} containerStyle={styles.bone} />)}
    </ScrollView>
  );
}

function PageButtons({ child, onPage }: { child: KindergartenChild; onPage: (page: PageName) => void }) {
  const { t } = useLang("children");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const icon = (name: keyof typeof pictures) => (
    <CachedSvgImage pngSource={pictures[name]} style={styles.icon} tintColor={buttonColors.icons} />
  );
  return (
    <View style={[styles.buttons, { borderColor: shapes.semitransparentBorder }]}>
      {pagesOf(child).map((page) => (
        <Pressable
          key={page}
          role="button"
          onPress={() => onPage(page)}
          style={[styles.button, { borderColor: shapes.semitransparentBorder }]}
        >
          {icon(pages[page].icon)}
          <Text kind="small" style={styles.label}>
            {t.text(page)}
          </Text>
          {icon("common/arrow-right")}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: "center" },
  nobody: { textAlign: "center" },
  bone: { height: 72, marginTop: 10, marginHorizontal: 20 },
  buttons: { flexDirection: "row", flexWrap: "wrap", borderTopWidth: 1 },
  button: {
    width: "50%",
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderRightWidth: 1,
  },
  icon: { width: 20, height: 20 },
  label: { flex: 1 },
});
