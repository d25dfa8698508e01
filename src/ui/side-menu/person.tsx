import { pictures } from "@assets/pictures";
import { useEffect, useState } from "react";
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import type { Destination } from "@/services/routes";
import { logout, type PersonRecord, useIsSignedIn } from "@/services/session";
import { IconButton } from "../button/icon-button";
import { Private } from "../private";
import { Text } from "../text";

interface Props {
  /** Closes the menu and opens the route. */
  open: (...to: Destination) => void;
  /** Opens the route over the menu, which is there again afterwards. */
  openOver: (route: "Settings" | "Login") => void;
}

/** Who is signed in, and what concerns the user: the language, the own data, signing in and out. */
export function Person({ open, openOver }: Props) {
  const { t } = useLang("sidemenu");
  const { profile } = useProfile();
  const [isLeaving, setLeaving] = useState(false);
  const isSignedIn = useIsSignedIn();
  const { name, photo } = useOwner(profile);
  const signOut = async () => {
    setLeaving(true);
    await logout({ noOkMessage: true });
    setLeaving(false);
  };
  return (
    <>
      <View style={styles.row}>
        <View style={[styles.side, styles.before]}>
          <IconButton
            icon="menu/language"
            size={28}
            label={t.text("title", "langs")}
            onPress={() => open("Languages")}
          />
          {isSignedIn && (
            <IconButton
              icon="menu/profile"
              size={28}
              label={t.text("personal_my", "cards")}
              onPress={() => open("CardsPersonEdit", { person: profile, person_set_time: Date.now() })}
            />
          )}
        </View>
        <Avatar photo={photo} />
        <View style={styles.side}>
          {isSignedIn && (
            <IconButton
              icon="menu/logout"
              size={28}
              label={t.text("logout", "common")}
              onPress={signOut}
              isBusy={isLeaving}
            />
          )}
        </View>
      </View>
      {isSignedIn ? (
        <Text ref={Common.occludeView} colour="blueLight" style={styles.name}>
          {name}
        </Text>
      ) : (
        <Pressable role="link" onPress={() => openOver("Login")} style={styles.login}>
          <Text colour="blueLight" style={[styles.name, styles.link]}>
            {t.text("login")}
          </Text>
        </Pressable>
      )}
    </>
  );
}

/** The name and the photo on the resident card. They are kept, so that the next menu shows them at once. */
function useOwner(profile: PersonRecord | false) {
  const owner = profile ? ownerOf(profile) : undefined;
  useEffect(() => {
    if (!owner || !Common.key) return;
    Common.card_name = owner.name;
    Common.card_avatar = owner.photo;
    Common.card_last_key = Common.key;
  });
  if (owner) return owner;
  const isKept = Boolean(Common.key) && Common.card_last_key === Common.key;
  return { name: (isKept && Common.card_name) || "...", photo: isKept && Common.card_avatar };
}

const ownerOf = ({ card_info: card, firstname, lastname }: PersonRecord) => ({
  name: card?.card_owner_name?.trim() || [firstname, lastname].filter(Boolean).join(" "),
  photo: card?.card_photo || (false as const),
});

function Avatar({ photo }: { photo?: string | false }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { profileRefreshing } = useProfile();
  const unknown = pictures[Common.unknownAvatarTick ? "avatar/unknown-other" : "avatar/unknown"];
  return (
    <Private style={[styles.avatar, { borderColor: shapes.avatarOuterColor }]}>
      {profileRefreshing ? (
        <ActivityIndicator size="large" color={shapes.activityColor} />
      ) : (
        <Image
          source={photo ? { uri: `data:image/png;base64,${photo}` } : unknown}
          style={styles.photo}
          accessible={false}
        />
      )}
    </Private>
  );
}

const styles = StyleSheet.create({
  row: { height: 140, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  side: { flex: 1, flexDirection: "row", paddingHorizontal: 8 },
  before: { justifyContent: "flex-end" },
  avatar: {
    width: 116,
    height: 116,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 58,
    overflow: "hidden",
  },
  photo: { width: 106, height: 106, borderRadius: 53 },
  name: { minHeight: 20, fontSize: 14, lineHeight: 20, textAlign: "center" },
  login: { alignSelf: "center", paddingHorizontal: 20, paddingVertical: 12, marginTop: -12 },
  link: { textDecorationLine: "underline" },
});
