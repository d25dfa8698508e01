// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  // The path has to be a literal string, since the bundler finds the files while it builds the
  // app. A path put together from the key at run time would not be found, so each name is written
  // twice, in the key and in the path.
  get "header/back"() {
    return require("./header/back.png");
  },
  // The getter runs at each read, but the module behind `require` runs once and is then kept, so
  // later reads give the same value at little cost.
  get "header/menu"() {
    return require("./header/menu.png");
  },
  // This and "common/close" are separate files. The folder is part of the key, so a change to one
  // leaves the other as it is.
  get "header/close"() {
    return require("./header/close.png");
  },
  // In React Native, what comes back carries the picture's own width and height, so it can be
  // drawn without a size in the style. The pictures in file-types.ts have no such record and state
  // their size themselves.
  get "header/logo"() {
    return require("./header/logo.png");
  },
  // There are getters here and no setters: writing to one of these names throws in a module, so a
  // picture can't be swapped while the app runs.
  get "header/line"() {
    return require("./header/line.png");
  },
  // The last part of a name is not unique. "news" stands in this folder and again under waste,
  // animals and onboarding, so the whole name, with its folder, has to be passed about.
  get "menu/news"() {
    return require("./menu/news.png");
  },
  get "menu/events"() {
    return require("./menu/events.png");
  },
  get "menu/announcements"() {
    return require("./menu/announcements.png");
  },
  // Spelled with "ou", as is "transport/favourites". "menu/favorites" is no key: the type checker
  // refuses it, and at run time it gives undefined.
  get "menu/favourites"() {
    return require("./menu/favourites.png");
  },
  get "menu/weather"() {
    return require("./menu/weather.png");
  },
  get "menu/transport"() {
    return require("./menu/transport.png");
  },
  get "menu/parking"() {
    return require("./menu/parking.png");
  },
  // A slash or a hyphen can't stand in a plain property name, so the keys are quoted and read with
  // brackets, as in pictures["menu/parking-disabled"].
  get "menu/parking-disabled"() {
    return require("./menu/parking-disabled.png");
  },
  get "menu/waste"() {
    return require("./menu/waste.png");
  },
  // The plural stands alone here; the three names that follow begin with the singular, "report-".
  // A name made by adding "-add" to this one would find nothing.
  get "menu/reports"() {
    return require("./menu/reports.png");
  },
  get "menu/report-add"() {
    return require("./menu/report-add.png");
  },
  get "menu/report-map"() {
    return require("./menu/report-map.png");
  },
  get "menu/report-mine"() {
    return require("./menu/report-mine.png");
  },
  // A whole name that is also the start of others: a search for keys that begin with "menu/card"
  // finds four, this one and the family, ticket and partners pictures. An exact lookup finds this
  // one.
  get "menu/card"() {
    return require("./menu/card.png");
  },
  get "menu/card-family"() {
    return require("./menu/card-family.png");
  },
  get "menu/card-ticket"() {
    return require("./menu/card-ticket.png");
  },
  get "menu/card-partners"() {
    return require("./menu/card-partners.png");
  },
  get "menu/discounts"() {
    return require("./menu/discounts.png");
  },
  get "menu/sunday"() {
    return require("./menu/sunday.png");
  },
  get "menu/faq"() {
    return require("./menu/faq.png");
  },
  // "education" is also a name under partner and partner-panel, with a file in each of the three
  // folders. A new drawing for one place has to be made for the others too if they are to stay
  // alike.
  get "menu/education"() {
    return require("./menu/education.png");
  },
  get "menu/school"() {
    return require("./menu/school.png");
  },
  get "menu/kindergarten"() {
    return require("./menu/kindergarten.png");
  },
  get "menu/office"() {
    return require("./menu/office.png");
  },
  get "menu/visits"() {
    return require("./menu/visits.png");
  },
  get "menu/animals"() {
    return require("./menu/animals.png");
  },
  get "menu/trees"() {
    return require("./menu/trees.png");
  },
  // The words are joined by a hyphen, in the key as in the file's name. The underscores that
  // `fileOf` makes belong to the pictures of file-types.ts and don't work as keys here.
  get "menu/notice-board"() {
    return require("./menu/notice-board.png");
  },
  get "menu/support"() {
    return require("./menu/support.png");
  },
  get "menu/quiz"() {
    return require("./menu/quiz.png");
  },
  get "menu/contact"() {
    return require("./menu/contact.png");
  },
  get "menu/about"() {
    return require("./menu/about.png");
  },
  get "menu/settings"() {
    return require("./menu/settings.png");
  },
  get "menu/language"() {
    return require("./menu/language.png");
  },
  get "menu/home"() {
    return require("./menu/home.png");
  },
  // Logging in and logging out have a file each, so a button that changes between the two changes
  // the name it looks up.
  get "menu/login"() {
    return require("./menu/login.png");
  },
  get "menu/logout"() {
    return require("./menu/logout.png");
  },
  get "menu/profile"() {
    return require("./menu/profile.png");
  },
  // "common/phone" is another file of the same last name. Both keys pass the type checker, so
  // taking one for the other shows up on the screen and not in the build.
  get "menu/phone"() {
    return require("./menu/phone.png");
  },
  get "menu/bug"() {
    return require("./menu/bug.png");
  },
  // Each of the four directions has its own file, so nothing has to be turned on the screen.
  // "forward" and "backward" below are further files, not other names for right and left.
  get "common/arrow-left"() {
    return require("./common/arrow-left.png");
  },
  get "common/arrow-right"() {
    return require("./common/arrow-right.png");
  },
  get "common/arrow-down"() {
    return require("./common/arrow-down.png");
  },
  get "common/arrow-up"() {
    return require("./common/arrow-up.png");
  },
  get "common/forward"() {
    return require("./common/forward.png");
  },
  get "common/backward"() {
    return require("./common/backward.png");
  },
  // "check" and "done" are two files. Replacing one doesn't replace the other.
  get "common/check"() {
    return require("./common/check.png");
  },
  get "common/done"() {
    return require("./common/done.png");
  },
  get "common/close"() {
    return require("./common/close.png");
  },
  // The plain name and the one with "-off" make a pair, as they do for "volume" further down. Code
  // that adds "-off" to a name works for those two, but not for "bell", which has no such partner.
  get "common/eye"() {
    return require("./common/eye.png");
  },
  get "common/eye-off"() {
    return require("./common/eye-off.png");
  },
  get "common/search"() {
    return require("./common/search.png");
  },
  get "common/filter"() {
    return require("./common/filter.png");
  },
  // "school/calendar" and "waste/calendar" are files of their own and don't follow a change made
  // here.
  get "common/calendar"() {
    return require("./common/calendar.png");
  },
  get "common/clock"() {
    return require("./common/clock.png");
  },
  get "common/location"() {
    return require("./common/location.png");
  },
  // The map has its own "plus" and "minus", so these two can be redrawn without touching the
  // buttons there.
  get "common/plus"() {
    return require("./common/plus.png");
  },
  get "common/minus"() {
    return require("./common/minus.png");
  },
  get "common/trash"() {
    return require("./common/trash.png");
  },
  get "common/backspace"() {
    return require("./common/backspace.png");
  },
  get "common/camera"() {
    return require("./common/camera.png");
  },
  get "common/image"() {
    return require("./common/image.png");
  },
  get "common/attachment"() {
    return require("./common/attachment.png");
  },
  // The video folder has a "play" too, and beside it "play-site". These are three files under
  // three keys.
  get "common/play"() {
    return require("./common/play.png");
  },
  get "common/pause"() {
    return require("./common/pause.png");
  },
  get "common/external"() {
    return require("./common/external.png");
  },
  get "common/download"() {
    return require("./common/download.png");
  },
  get "common/info"() {
    return require("./common/info.png");
  },
  get "common/warning"() {
    return require("./common/warning.png");
  },
  // Here the second picture of the pair is marked with "-filled", not with "-off" or "-on". The
  // heart below follows the same pattern, so one rule serves both: "star" or "star-filled",
  // "heart" or "heart-filled".
  get "common/star"() {
    return require("./common/star.png");
  },
  get "common/star-filled"() {
    return require("./common/star-filled.png");
  },
  get "common/heart"() {
    return require("./common/heart.png");
  },
  get "common/heart-filled"() {
    return require("./common/heart-filled.png");
  },
  get "common/share"() {
    return require("./common/share.png");
  },
  get "common/refresh"() {
    return require("./common/refresh.png");
  },
  get "common/edit"() {
    return require("./common/edit.png");
  },
  get "common/comment"() {
    return require("./common/comment.png");
  },
  get "common/copy"() {
    return require("./common/copy.png");
  },
  get "common/reply"() {
    return require("./common/reply.png");
  },
  get "common/restore"() {
    return require("./common/restore.png");
  },
  get "common/mail"() {
    return require("./common/mail.png");
  },
  // A read of this key loads this one file. The getters beside it stay untouched until their own
  // names are read, which is what keeps a long list such as this cheap at the start.
  get "common/phone"() {
    return require("./common/phone.png");
  },
  get "common/lock"() {
    return require("./common/lock.png");
  },
  get "common/person"() {
    return require("./common/person.png");
  },
  get "common/street"() {
    return require("./common/street.png");
  },
  get "common/house"() {
    return require("./common/house.png");
  },
  get "common/postcode"() {
    return require("./common/postcode.png");
  },
  get "common/city"() {
    return require("./common/city.png");
  },
  // "layers", like "filter" above, comes again in the map folder as a separate file.
  get "common/layers"() {
    return require("./common/layers.png");
  },
  get "common/sort"() {
    return require("./common/sort.png");
  },
  get "common/volume"() {
    return require("./common/volume.png");
  },
  get "common/volume-off"() {
    return require("./common/volume-off.png");
  },
  get "common/bell"() {
    return require("./common/bell.png");
  },
  get "common/bullet"() {
    return require("./common/bullet.png");
  },
  // Both states carry an ending here, so there is no plain "common/checkbox" to fall back on. A
  // name has to be built with "-off" or "-on".
  get "common/checkbox-off"() {
    return require("./common/checkbox-off.png");
  },
  get "common/checkbox-on"() {
    return require("./common/checkbox-on.png");
  },
  // The disabled look exists for the checked box alone. "common/checkbox-off-disabled" is no key,
  // so code that adds "-disabled" to either state would get undefined for the unchecked one.
  get "common/checkbox-on-disabled"() {
    return require("./common/checkbox-on-disabled.png");
  },
  // The buttons are told apart by colour, not by what they do, so the choice of colour lies with
  // the caller.
  get "button/blue"() {
    return require("./button/blue.png");
  },
  get "button/red"() {
    return require("./button/red.png");
  },
  get "button/purple"() {
    return require("./button/purple.png");
  },
  get "button/green"() {
    return require("./button/green.png");
  },
  // One picture with both colours in its name. Code that splits names at the hyphen would wrongly
  // read it as "blue" with an ending.
  get "button/blue-red"() {
    return require("./button/blue-red.png");
  },
  get "button/gray"() {
    return require("./button/gray.png");
  },
  // The alert folder holds this and "cancel" and nothing else; any other kind of answer needs a
  // picture from another folder.
  get "alert/ok"() {
    return require("./alert/ok.png");
  },
  get "alert/cancel"() {
    return require("./alert/cancel.png");
  },
  get "avatar/unknown"() {
    return require("./avatar/unknown.png");
  },
  get "avatar/unknown-other"() {
    return require("./avatar/unknown-other.png");
  },
  // Languages are named by whole words. A code such as "pl" or "uk" finds nothing, so it has to be
  // turned into "polish" or "ukrainian" before the lookup.
  get "language/polish"() {
    return require("./language/polish.png");
  },
  get "language/ukrainian"() {
    return require("./language/ukrainian.png");
  },
  get "placeholder/event"() {
    return require("./placeholder/event.png");
  },
  // The time of day is the ending, so a name can be built as "placeholder/tile-" and then "day" or
  // "night". Both exist for the tile.
  get "placeholder/tile-day"() {
    return require("./placeholder/tile-day.png");
  },
  get "placeholder/tile-night"() {
    return require("./placeholder/tile-night.png");
  },
  // This one has no daytime partner in its folder. "placeholder/weather-day" would give undefined,
  // so the way of building names that works for the tile doesn't carry over.
  get "placeholder/weather-night"() {
    return require("./placeholder/weather-night.png");
  },
  get "placeholder/picture"() {
    return require("./placeholder/picture.png");
  },
  get "placeholder/photo"() {
    return require("./placeholder/photo.png");
  },
  // Unlike the placeholder folder, this one has the weather for both times, so either ending finds
  // a picture.
  get "dashboard/weather-day"() {
    return require("./dashboard/weather-day.png");
  },
  get "dashboard/weather-night"() {
    return require("./dashboard/weather-night.png");
  },
  // The other quiz pictures stand further down. The place in the list has no effect on a lookup,
  // so a folder may be split like this without harm.
  get "quiz/widget"() {
    return require("./quiz/widget.png");
  },
  get "reservation/bride"() {
    return require("./reservation/bride.png");
  },
  get "reservation/car"() {
    return require("./reservation/car.png");
  },
  // The number follows without a hyphen, while the waste types are written "type-2".
  // "reservation/car-2" would not be found.
  get "reservation/car2"() {
    return require("./reservation/car2.png");
  },
  get "reservation/team"() {
    return require("./reservation/team.png");
  },
  get "reservation/id-card"() {
    return require("./reservation/id-card.png");
  },
  // The key and the file are both spelled this way. They have to change together, along with
  // whatever reads the name, or the build can't find the file.
  get "reservation/energetyka"() {
    return require("./reservation/energetyka.png");
  },
  // This folder mixes two kinds of name, those that begin with "cat-" and, after them, those that
  // begin with "icon-". The beginning is part of the key: "eto/auction" finds nothing.
  get "eto/cat-auction"() {
    return require("./eto/cat-auction.png");
  },
  get "eto/cat-buildings"() {
    return require("./eto/cat-buildings.png");
  },
  get "eto/cat-job"() {
    return require("./eto/cat-job.png");
  },
  get "eto/cat-board"() {
    return require("./eto/cat-board.png");
  },
  get "eto/cat-construction"() {
    return require("./eto/cat-construction.png");
  },
  get "eto/cat-target"() {
    return require("./eto/cat-target.png");
  },
  get "eto/cat-courts"() {
    return require("./eto/cat-courts.png");
  },
  get "eto/cat-architecture"() {
    return require("./eto/cat-architecture.png");
  },
  get "eto/cat-paper"() {
    return require("./eto/cat-paper.png");
  },
  get "eto/cat-gov"() {
    return require("./eto/cat-gov.png");
  },
  get "eto/cat-nature"() {
    return require("./eto/cat-nature.png");
  },
  get "eto/cat-election"() {
    return require("./eto/cat-election.png");
  },
  get "eto/icon-time"() {
    return require("./eto/icon-time.png");
  },
  get "eto/icon-id"() {
    return require("./eto/icon-id.png");
  },
  // "common/info" is a separate file, and its name lacks the "icon-" that this one has.
  get "eto/icon-info"() {
    return require("./eto/icon-info.png");
  },
  get "eto/icon-history"() {
    return require("./eto/icon-history.png");
  },
  // The numbers have wide gaps: 0, 1, 8, 519 and 594. A name built from a number works for these
  // five, so "support/cat8" gives a picture and "support/cat2" gives undefined. Code that takes
  // the number from data needs a picture to fall back on.
  get "support/cat0"() {
    return require("./support/cat0.png");
  },
  get "support/cat1"() {
    return require("./support/cat1.png");
  },
  get "support/cat8"() {
    return require("./support/cat8.png");
  },
  get "support/cat519"() {
    return require("./support/cat519.png");
  },
  get "support/cat594"() {
    return require("./support/cat594.png");
  },
  get "quiz/start"() {
    return require("./quiz/start.png");
  },
  // The plain name is one of four. The others add "-1", "-v" or "-x", so a state has to be turned
  // into one of these endings, or into none, before the lookup.
  get "quiz/radio"() {
    return require("./quiz/radio.png");
  },
  get "quiz/radio-1"() {
    return require("./quiz/radio-1.png");
  },
  get "quiz/radio-v"() {
    return require("./quiz/radio-v.png");
  },
  get "quiz/radio-x"() {
    return require("./quiz/radio-x.png");
  },
  // "play" is also the start of "play-site", so looking for a name by its beginning could find the
  // wrong one of the two. Comparing whole names keeps them apart.
  get "video/play-site"() {
    return require("./video/play-site.png");
  },
  get "video/play"() {
    return require("./video/play.png");
  },
  // The names in this folder are single words without a common beginning. They can't be listed by
  // a prefix shorter than the folder itself.
  get "account/single"() {
    return require("./account/single.png");
  },
  get "account/family"() {
    return require("./account/family.png");
  },
  get "account/woman"() {
    return require("./account/woman.png");
  },
  get "account/man"() {
    return require("./account/man.png");
  },
  get "account/girl"() {
    return require("./account/girl.png");
  },
  get "account/boy"() {
    return require("./account/boy.png");
  },
  get "account/fingerprint"() {
    return require("./account/fingerprint.png");
  },
  get "account/face"() {
    return require("./account/face.png");
  },
  get "account/pin"() {
    return require("./account/pin.png");
  },
  // The scene folder has a "protection" as well. Leaving the folder out of a variable or a log
  // would make the two look the same.
  get "account/protection"() {
    return require("./account/protection.png");
  },
  // The folder's word comes again in the name, here and in the next one. "about/us" is no key,
  // though the shorter names below, such as "about/rules", have no such repeat.
  get "about/about-us"() {
    return require("./about/about-us.png");
  },
  get "about/about-app"() {
    return require("./about/about-app.png");
  },
  get "about/rules"() {
    return require("./about/rules.png");
  },
  get "about/tutorial"() {
    return require("./about/tutorial.png");
  },
  get "about/introduction"() {
    return require("./about/introduction.png");
  },
  // "scene/update" is another file. If the two are meant to match, both have to be drawn again.
  get "about/update"() {
    return require("./about/update.png");
  },
  get "about/accessibility"() {
    return require("./about/accessibility.png");
  },
  // Each of the eleven names in this folder has a partner among the markers: "report/roads" goes
  // with "marker/report-roads". A kind added here without its marker would leave a lookup on that
  // side empty.
  get "report/roads"() {
    return require("./report/roads.png");
  },
  get "report/transport"() {
    return require("./report/transport.png");
  },
  get "report/damage"() {
    return require("./report/damage.png");
  },
  get "report/greenery"() {
    return require("./report/greenery.png");
  },
  get "report/animals"() {
    return require("./report/animals.png");
  },
  // Singular here, and in "marker/report-other", but "others" in the school and event folders. A
  // shared constant for the last part would fail in one place or the other.
  get "report/other"() {
    return require("./report/other.png");
  },
  get "report/waste"() {
    return require("./report/waste.png");
  },
  get "report/beach"() {
    return require("./report/beach.png");
  },
  get "report/failure"() {
    return require("./report/failure.png");
  },
  // The marker's name keeps both hyphens: "marker/report-traffic-lights". Splitting that name at
  // its hyphens gives three parts, not two, so the kind has to be cut off after "report-".
  get "report/traffic-lights"() {
    return require("./report/traffic-lights.png");
  },
  get "report/street-lamps"() {
    return require("./report/street-lamps.png");
  },
  // The words of the folders turn up as names too: this is "school/menu", while "menu/school" is
  // another picture. Swapping the two halves by mistake still gives a valid key.
  get "school/menu"() {
    return require("./school/menu.png");
  },
  get "school/home"() {
    return require("./school/home.png");
  },
  get "school/pupil"() {
    return require("./school/pupil.png");
  },
  get "school/grades"() {
    return require("./school/grades.png");
  },
  get "school/timetable"() {
    return require("./school/timetable.png");
  },
  get "school/calendar"() {
    return require("./school/calendar.png");
  },
  get "school/homework"() {
    return require("./school/homework.png");
  },
  get "school/lessons"() {
    return require("./school/lessons.png");
  },
  get "school/absences"() {
    return require("./school/absences.png");
  },
  // "menu/announcements" and "onboarding/announcements" are separate files, so this one can differ
  // from both.
  get "school/announcements"() {
    return require("./school/announcements.png");
  },
  get "school/achievements"() {
    return require("./school/achievements.png");
  },
  get "school/exams"() {
    return require("./school/exams.png");
  },
  get "school/notes"() {
    return require("./school/notes.png");
  },
  get "school/messages"() {
    return require("./school/messages.png");
  },
  get "school/others"() {
    return require("./school/others.png");
  },
  get "school/add"() {
    return require("./school/add.png");
  },
  get "school/photo"() {
    return require("./school/photo.png");
  },
  // The eight names from here to "health" come again, in the same order, under "partner-panel".
  // Code may change the folder and keep the last part, as long as both lists stay equal.
  get "partner/education"() {
    return require("./partner/education.png");
  },
  get "partner/food"() {
    return require("./partner/food.png");
  },
  get "partner/culture"() {
    return require("./partner/culture.png");
  },
  get "partner/entertainment"() {
    return require("./partner/entertainment.png");
  },
  get "partner/sport"() {
    return require("./partner/sport.png");
  },
  get "partner/services"() {
    return require("./partner/services.png");
  },
  get "partner/shopping"() {
    return require("./partner/shopping.png");
  },
  get "partner/health"() {
    return require("./partner/health.png");
  },
  // A key like the others, not a way to ask for the whole folder. It gives one picture.
  get "event/all"() {
    return require("./event/all.png");
  },
  get "event/online"() {
    return require("./event/online.png");
  },
  get "event/business"() {
    return require("./event/business.png");
  },
  get "event/consultations"() {
    return require("./event/consultations.png");
  },
  get "event/shows"() {
    return require("./event/shows.png");
  },
  // Plural, as in the school folder. "event/other" would give undefined.
  get "event/others"() {
    return require("./event/others.png");
  },
  get "event/music"() {
    return require("./event/music.png");
  },
  // "sport" is found under partner and partner-panel too, and "health" under those and animals.
  // These words are shared by chance of subject, not by a shared file.
  get "event/sport"() {
    return require("./event/sport.png");
  },
  get "event/exhibitions"() {
    return require("./event/exhibitions.png");
  },
  get "event/health"() {
    return require("./event/health.png");
  },
  // The second set of the eight partner names. Each has its own file, so "partner/food" can be
  // drawn again without any change to "partner-panel/food".
  get "partner-panel/education"() {
    return require("./partner-panel/education.png");
  },
  get "partner-panel/food"() {
    return require("./partner-panel/food.png");
  },
  get "partner-panel/culture"() {
    return require("./partner-panel/culture.png");
  },
  get "partner-panel/entertainment"() {
    return require("./partner-panel/entertainment.png");
  },
  get "partner-panel/sport"() {
    return require("./partner-panel/sport.png");
  },
  get "partner-panel/services"() {
    return require("./partner-panel/services.png");
  },
  get "partner-panel/shopping"() {
    return require("./partner-panel/shopping.png");
  },
  get "partner-panel/health"() {
    return require("./partner-panel/health.png");
  },
  // The names up to "clothes" are words; numbered types follow. A lookup by number has to use the
  // "type-" names.
  get "waste/calendar"() {
    return require("./waste/calendar.png");
  },
  get "waste/news"() {
    return require("./waste/news.png");
  },
  get "waste/notifications"() {
    return require("./waste/notifications.png");
  },
  get "waste/request"() {
    return require("./waste/request.png");
  },
  get "waste/status"() {
    return require("./waste/status.png");
  },
  get "waste/sorting"() {
    return require("./waste/sorting.png");
  },
  get "waste/points"() {
    return require("./waste/points.png");
  },
  get "waste/contact"() {
    return require("./waste/contact.png");
  },
  get "waste/clothes"() {
    return require("./waste/clothes.png");
  },
  // The types run without a gap from 1 to 13 and are written without a leading zero: type 7 is
  // "waste/type-7", and "waste/type-07" finds nothing. A number above 13 has no picture.
  get "waste/type-1"() {
    return require("./waste/type-1.png");
  },
  get "waste/type-2"() {
    return require("./waste/type-2.png");
  },
  get "waste/type-3"() {
    return require("./waste/type-3.png");
  },
  get "waste/type-4"() {
    return require("./waste/type-4.png");
  },
  get "waste/type-5"() {
    return require("./waste/type-5.png");
  },
  get "waste/type-6"() {
    return require("./waste/type-6.png");
  },
  get "waste/type-7"() {
    return require("./waste/type-7.png");
  },
  get "waste/type-8"() {
    return require("./waste/type-8.png");
  },
  get "waste/type-9"() {
    return require("./waste/type-9.png");
  },
  get "waste/type-10"() {
    return require("./waste/type-10.png");
  },
  get "waste/type-11"() {
    return require("./waste/type-11.png");
  },
  get "waste/type-12"() {
    return require("./waste/type-12.png");
  },
  get "waste/type-13"() {
    return require("./waste/type-13.png");
  },
  // The plural is a picture of its own and not a list of the thirteen. It doesn't match the
  // beginning "waste/type-", so a search with the hyphen leaves it out, while one for "waste/type"
  // takes it in.
  get "waste/types"() {
    return require("./waste/types.png");
  },
  // The names in this folder are looked up one by one, with no ending for day, night or state, so
  // each screen that draws one has to name it in full.
  get "animals/news"() {
    return require("./animals/news.png");
  },
  get "animals/homeless"() {
    return require("./animals/homeless.png");
  },
  get "animals/arrived"() {
    return require("./animals/arrived.png");
  },
  get "animals/adopted"() {
    return require("./animals/adopted.png");
  },
  get "animals/fostered"() {
    return require("./animals/fostered.png");
  },
  get "animals/housed"() {
    return require("./animals/housed.png");
  },
  get "animals/volunteers"() {
    return require("./animals/volunteers.png");
  },
  get "animals/friends"() {
    return require("./animals/friends.png");
  },
  get "animals/about"() {
    return require("./animals/about.png");
  },
  get "animals/questions"() {
    return require("./animals/questions.png");
  },
  get "animals/contact"() {
    return require("./animals/contact.png");
  },
  get "animals/dog"() {
    return require("./animals/dog.png");
  },
  get "animals/cat"() {
    return require("./animals/cat.png");
  },
  get "animals/senior"() {
    return require("./animals/senior.png");
  },
  get "animals/female"() {
    return require("./animals/female.png");
  },
  get "animals/male"() {
    return require("./animals/male.png");
  },
  // "Any" has a picture of its own, so a choice left open can be looked up in the same way as
  // "female" or "male", with no special case.
  get "animals/any"() {
    return require("./animals/any.png");
  },
  get "animals/calm"() {
    return require("./animals/calm.png");
  },
  get "animals/active"() {
    return require("./animals/active.png");
  },
  get "animals/health"() {
    return require("./animals/health.png");
  },
  // Reads of this folder don't touch "transport-marker", whose name begins with the same word. A
  // search by folder should include the slash, "transport/", to keep the two apart.
  get "transport/map"() {
    return require("./transport/map.png");
  },
  get "transport/lines"() {
    return require("./transport/lines.png");
  },
  get "transport/stops"() {
    return require("./transport/stops.png");
  },
  get "transport/shared"() {
    return require("./transport/shared.png");
  },
  get "transport/parking"() {
    return require("./transport/parking.png");
  },
  get "transport/favourites"() {
    return require("./transport/favourites.png");
  },
  get "transport/bus"() {
    return require("./transport/bus.png");
  },
  get "transport/tram"() {
    return require("./transport/tram.png");
  },
  // Written with "-and-" here, but as one word in "transport-marker/stop-bustram". One can't be
  // made from the other by adding "stop-".
  get "transport/bus-and-tram"() {
    return require("./transport/bus-and-tram.png");
  },
  get "transport/trolleybus"() {
    return require("./transport/trolleybus.png");
  },
  get "transport/live"() {
    return require("./transport/live.png");
  },
  // The opposite of "live" is made by a beginning, "not-", and not by an ending as in "eye-off". A
  // helper that adds endings doesn't fit this pair.
  get "transport/not-live"() {
    return require("./transport/not-live.png");
  },
  get "transport/wheelchair"() {
    return require("./transport/wheelchair.png");
  },
  get "transport/conditioning"() {
    return require("./transport/conditioning.png");
  },
  get "transport/bicycles"() {
    return require("./transport/bicycles.png");
  },
  get "transport/tickets"() {
    return require("./transport/tickets.png");
  },
  get "transport/other-stop"() {
    return require("./transport/other-stop.png");
  },
  get "transport/direction"() {
    return require("./transport/direction.png");
  },
  get "transport/walk"() {
    return require("./transport/walk.png");
  },
  get "transport/request"() {
    return require("./transport/request.png");
  },
  // A stop is marked by "stop-" before the kind of vehicle; the vehicles themselves follow without
  // it. For a bus, then, "stop-bus" and "bus" are both valid and a mix-up passes the type checker.
  get "transport-marker/stop-bus"() {
    return require("./transport-marker/stop-bus.png");
  },
  get "transport-marker/stop-tram"() {
    return require("./transport-marker/stop-tram.png");
  },
  get "transport-marker/stop-bustram"() {
    return require("./transport-marker/stop-bustram.png");
  },
  // "transport/bus" has the same last part in another folder. The trolleybus, by contrast, is in
  // that folder alone and has no marker here.
  get "transport-marker/bus"() {
    return require("./transport-marker/bus.png");
  },
  get "transport-marker/tram"() {
    return require("./transport-marker/tram.png");
  },
  // The pictures in this folder that share a word with "common", such as "layers", "filter",
  // "plus" and "minus", are separate files.
  get "map/layers"() {
    return require("./map/layers.png");
  },
  get "map/filter"() {
    return require("./map/filter.png");
  },
  get "map/theme"() {
    return require("./map/theme.png");
  },
  get "map/locate"() {
    return require("./map/locate.png");
  },
  // The plain name is one state and "-on" the other. This is the reverse of "eye" and "eye-off",
  // where the ending marks off.
  get "map/locate-on"() {
    return require("./map/locate-on.png");
  },
  get "map/plus"() {
    return require("./map/plus.png");
  },
  get "map/minus"() {
    return require("./map/minus.png");
  },
  get "map/open"() {
    return require("./map/open.png");
  },
  get "map/planner"() {
    return require("./map/planner.png");
  },
  // "menu/report-add" is the same last part in another folder, while "tree-add" below is found
  // here alone.
  get "map/report-add"() {
    return require("./map/report-add.png");
  },
  get "map/tree-add"() {
    return require("./map/tree-add.png");
  },
  // The marker folder mixes several subjects, so the subject becomes a beginning: "report-" and
  // then a name from the report folder. The kind "beach" gives "marker/report-beach".
  get "marker/report-roads"() {
    return require("./marker/report-roads.png");
  },
  get "marker/report-transport"() {
    return require("./marker/report-transport.png");
  },
  get "marker/report-damage"() {
    return require("./marker/report-damage.png");
  },
  get "marker/report-greenery"() {
    return require("./marker/report-greenery.png");
  },
  get "marker/report-animals"() {
    return require("./marker/report-animals.png");
  },
  get "marker/report-other"() {
    return require("./marker/report-other.png");
  },
  get "marker/report-waste"() {
    return require("./marker/report-waste.png");
  },
  get "marker/report-beach"() {
    return require("./marker/report-beach.png");
  },
  get "marker/report-failure"() {
    return require("./marker/report-failure.png");
  },
  get "marker/report-traffic-lights"() {
    return require("./marker/report-traffic-lights.png");
  },
  get "marker/report-street-lamps"() {
    return require("./marker/report-street-lamps.png");
  },
  // The same pattern with "partner-". All eight names of the partner folder are here, so each of
  // them finds its marker.
  get "marker/partner-education"() {
    return require("./marker/partner-education.png");
  },
  get "marker/partner-food"() {
    return require("./marker/partner-food.png");
  },
  get "marker/partner-culture"() {
    return require("./marker/partner-culture.png");
  },
  // This one, like "partner-medal" below, has no partner of that name in the partner or
  // partner-panel folders. Going from a marker's name back to a picture there would give undefined
  // for these two.
  get "marker/partner-book"() {
    return require("./marker/partner-book.png");
  },
  get "marker/partner-entertainment"() {
    return require("./marker/partner-entertainment.png");
  },
  get "marker/partner-medal"() {
    return require("./marker/partner-medal.png");
  },
  get "marker/partner-sport"() {
    return require("./marker/partner-sport.png");
  },
  get "marker/partner-services"() {
    return require("./marker/partner-services.png");
  },
  get "marker/partner-shopping"() {
    return require("./marker/partner-shopping.png");
  },
  get "marker/partner-health"() {
    return require("./marker/partner-health.png");
  },
  // The plain name and the one with "-new" make a pair. No other marker has a "-new" form.
  get "marker/tree"() {
    return require("./marker/tree.png");
  },
  get "marker/tree-new"() {
    return require("./marker/tree-new.png");
  },
  get "marker/place"() {
    return require("./marker/place.png");
  },
  get "marker/own"() {
    return require("./marker/own.png");
  },
  // The numbers are part of a string with a slash, so JavaScript doesn't treat them as
  // whole-number keys, and the getters keep the order in which they are written.
  get "cluster/1"() {
    return require("./cluster/1.png");
  },
  get "cluster/2"() {
    return require("./cluster/2.png");
  },
  get "cluster/3"() {
    return require("./cluster/3.png");
  },
  get "cluster/4"() {
    return require("./cluster/4.png");
  },
  get "cluster/5"() {
    return require("./cluster/5.png");
  },
  get "cluster/6"() {
    return require("./cluster/6.png");
  },
  get "cluster/7"() {
    return require("./cluster/7.png");
  },
  get "cluster/8"() {
    return require("./cluster/8.png");
  },
  get "cluster/9"() {
    return require("./cluster/9.png");
  },
  get "cluster/10"() {
    return require("./cluster/10.png");
  },
  get "cluster/11"() {
    return require("./cluster/11.png");
  },
  get "cluster/12"() {
    return require("./cluster/12.png");
  },
  get "cluster/13"() {
    return require("./cluster/13.png");
  },
  get "cluster/14"() {
    return require("./cluster/14.png");
  },
  get "cluster/15"() {
    return require("./cluster/15.png");
  },
  get "cluster/16"() {
    return require("./cluster/16.png");
  },
  get "cluster/17"() {
    return require("./cluster/17.png");
  },
  get "cluster/18"() {
    return require("./cluster/18.png");
  },
  get "cluster/19"() {
    return require("./cluster/19.png");
  },
  get "cluster/20"() {
    return require("./cluster/20.png");
  },
  get "cluster/21"() {
    return require("./cluster/21.png");
  },
  get "cluster/22"() {
    return require("./cluster/22.png");
  },
  get "cluster/23"() {
    return require("./cluster/23.png");
  },
  get "cluster/24"() {
    return require("./cluster/24.png");
  },
  get "cluster/25"() {
    return require("./cluster/25.png");
  },
  get "cluster/26"() {
    return require("./cluster/26.png");
  },
  get "cluster/27"() {
    return require("./cluster/27.png");
  },
  get "cluster/28"() {
    return require("./cluster/28.png");
  },
  get "cluster/29"() {
    return require("./cluster/29.png");
  },
  // The end of the unbroken run. From 31 to 49 there is no picture, so a count of 37 can't be put
  // into the name as it is; it has to be mapped to a number that exists. Taken down to the nearest
  // one, it would become 30.
  get "cluster/30"() {
    return require("./cluster/30.png");
  },
  // After this come 100, 200, 300 and 400 alone. Going down to the nearest number, 64 would give
  // 50 and 250 would give 200.
  get "cluster/50"() {
    return require("./cluster/50.png");
  },
  get "cluster/100"() {
    return require("./cluster/100.png");
  },
  get "cluster/200"() {
    return require("./cluster/200.png");
  },
  get "cluster/300"() {
    return require("./cluster/300.png");
  },
  // The highest number in this folder. Any larger count needs a limit before the lookup, since
  // "cluster/500" gives undefined.
  get "cluster/400"() {
    return require("./cluster/400.png");
  },
  // Another folder with the same kind of names but not the same numbers: this run goes on to 50.
  // Steps worked out for one folder don't fit the other.
  get "cluster-blue/1"() {
    return require("./cluster-blue/1.png");
  },
  get "cluster-blue/2"() {
    return require("./cluster-blue/2.png");
  },
  get "cluster-blue/3"() {
    return require("./cluster-blue/3.png");
  },
  get "cluster-blue/4"() {
    return require("./cluster-blue/4.png");
  },
  get "cluster-blue/5"() {
    return require("./cluster-blue/5.png");
  },
  get "cluster-blue/6"() {
    return require("./cluster-blue/6.png");
  },
  get "cluster-blue/7"() {
    return require("./cluster-blue/7.png");
  },
  get "cluster-blue/8"() {
    return require("./cluster-blue/8.png");
  },
  get "cluster-blue/9"() {
    return require("./cluster-blue/9.png");
  },
  get "cluster-blue/10"() {
    return require("./cluster-blue/10.png");
  },
  get "cluster-blue/11"() {
    return require("./cluster-blue/11.png");
  },
  get "cluster-blue/12"() {
    return require("./cluster-blue/12.png");
  },
  get "cluster-blue/13"() {
    return require("./cluster-blue/13.png");
  },
  get "cluster-blue/14"() {
    return require("./cluster-blue/14.png");
  },
  get "cluster-blue/15"() {
    return require("./cluster-blue/15.png");
  },
  get "cluster-blue/16"() {
    return require("./cluster-blue/16.png");
  },
  get "cluster-blue/17"() {
    return require("./cluster-blue/17.png");
  },
  get "cluster-blue/18"() {
    return require("./cluster-blue/18.png");
  },
  get "cluster-blue/19"() {
    return require("./cluster-blue/19.png");
  },
  get "cluster-blue/20"() {
    return require("./cluster-blue/20.png");
  },
  get "cluster-blue/21"() {
    return require("./cluster-blue/21.png");
  },
  get "cluster-blue/22"() {
    return require("./cluster-blue/22.png");
  },
  get "cluster-blue/23"() {
    return require("./cluster-blue/23.png");
  },
  get "cluster-blue/24"() {
    return require("./cluster-blue/24.png");
  },
  get "cluster-blue/25"() {
    return require("./cluster-blue/25.png");
  },
  get "cluster-blue/26"() {
    return require("./cluster-blue/26.png");
  },
  get "cluster-blue/27"() {
    return require("./cluster-blue/27.png");
  },
  get "cluster-blue/28"() {
    return require("./cluster-blue/28.png");
  },
  get "cluster-blue/29"() {
    return require("./cluster-blue/29.png");
  },
  get "cluster-blue/30"() {
    return require("./cluster-blue/30.png");
  },
  // From here the blue set has numbers that "cluster" lacks. A count of 35 finds
  // "cluster-blue/35", while "cluster/35" gives undefined.
  get "cluster-blue/31"() {
    return require("./cluster-blue/31.png");
  },
  get "cluster-blue/32"() {
    return require("./cluster-blue/32.png");
  },
  get "cluster-blue/33"() {
    return require("./cluster-blue/33.png");
  },
  get "cluster-blue/34"() {
    return require("./cluster-blue/34.png");
  },
  get "cluster-blue/35"() {
    return require("./cluster-blue/35.png");
  },
  get "cluster-blue/36"() {
    return require("./cluster-blue/36.png");
  },
  get "cluster-blue/37"() {
    return require("./cluster-blue/37.png");
  },
  get "cluster-blue/38"() {
    return require("./cluster-blue/38.png");
  },
  get "cluster-blue/39"() {
    return require("./cluster-blue/39.png");
  },
  get "cluster-blue/40"() {
    return require("./cluster-blue/40.png");
  },
  get "cluster-blue/41"() {
    return require("./cluster-blue/41.png");
  },
  get "cluster-blue/42"() {
    return require("./cluster-blue/42.png");
  },
  get "cluster-blue/43"() {
    return require("./cluster-blue/43.png");
  },
  get "cluster-blue/44"() {
    return require("./cluster-blue/44.png");
  },
  get "cluster-blue/45"() {
    return require("./cluster-blue/45.png");
  },
  get "cluster-blue/46"() {
    return require("./cluster-blue/46.png");
  },
  get "cluster-blue/47"() {
    return require("./cluster-blue/47.png");
  },
  get "cluster-blue/48"() {
    return require("./cluster-blue/48.png");
  },
  get "cluster-blue/49"() {
    return require("./cluster-blue/49.png");
  },
  // The end of the blue run without gaps. From 51 to 99 there is nothing, so 75 has to be mapped,
  // for instance down to 50.
  get "cluster-blue/50"() {
    return require("./cluster-blue/50.png");
  },
  // From 100 up both folders have the same steps, each a hundred apart and ending at 400. A count
  // of 399 taken down gives 300 in either.
  get "cluster-blue/100"() {
    return require("./cluster-blue/100.png");
  },
  get "cluster-blue/200"() {
    return require("./cluster-blue/200.png");
  },
  get "cluster-blue/300"() {
    return require("./cluster-blue/300.png");
  },
  get "cluster-blue/400"() {
    return require("./cluster-blue/400.png");
  },
  // The time of day is the whole last part here, not an ending, so the name is "city/" and then
  // "day" or "night".
  get "city/day"() {
    return require("./city/day.png");
  },
  get "city/night"() {
    return require("./city/night.png");
  },
  // This one has no form for day or night, so it has to be named outright and not built from the
  // time.
  get "city/outline"() {
    return require("./city/outline.png");
  },
  get "scene/update"() {
    return require("./scene/update.png");
  },
  get "scene/thanks"() {
    return require("./scene/thanks.png");
  },
  // Not the file of "account/protection", although the last part is the same.
  get "scene/protection"() {
    return require("./scene/protection.png");
  },
  get "scene/trusted-profile"() {
    return require("./scene/trusted-profile.png");
  },
  // "card" is a folder here and a name in two others, "menu/card" and "onboarding/card". "card"
  // alone is no key.
  get "card/resident"() {
    return require("./card/resident.png");
  },
  get "card/transport"() {
    return require("./card/transport.png");
  },
  // Several of these repeat a name from the menu folder, such as news, events, weather and school.
  // The first and the last, "welcome" and "start", don't, so the menu's names can't be used for
  // the whole row.
  get "onboarding/welcome"() {
    return require("./onboarding/welcome.png");
  },
  get "onboarding/news"() {
    return require("./onboarding/news.png");
  },
  get "onboarding/events"() {
    return require("./onboarding/events.png");
  },
  get "onboarding/announcements"() {
    return require("./onboarding/announcements.png");
  },
  get "onboarding/reports"() {
    return require("./onboarding/reports.png");
  },
  get "onboarding/card"() {
    return require("./onboarding/card.png");
  },
  get "onboarding/weather"() {
    return require("./onboarding/weather.png");
  },
  get "onboarding/visits"() {
    return require("./onboarding/visits.png");
  },
  get "onboarding/school"() {
    return require("./onboarding/school.png");
  },
  // "map/theme" is a separate file with the same last part.
  get "onboarding/theme"() {
    return require("./onboarding/theme.png");
  },
  get "onboarding/start"() {
    return require("./onboarding/start.png");
  },
  // Codes come in two forms. Those without a letter have one picture for the whole day; others
  // need "d" or "n" after the number. No code has both forms, so a caller has to know which kind
  // it holds, or try one and then the other.
  get "weather/10"() {
    return require("./weather/10.png");
  },
  get "weather/11"() {
    return require("./weather/11.png");
  },
  get "weather/12"() {
    return require("./weather/12.png");
  },
  get "weather/13"() {
    return require("./weather/13.png");
  },
  get "weather/14"() {
    return require("./weather/14.png");
  },
  get "weather/15"() {
    return require("./weather/15.png");
  },
  // 22 and 23 have no letter, though their neighbours 20, 21 and 24 to 29 do. The form can't be
  // told from the first digit.
  get "weather/22"() {
    return require("./weather/22.png");
  },
  get "weather/23"() {
    return require("./weather/23.png");
  },
  get "weather/30"() {
    return require("./weather/30.png");
  },
  get "weather/31"() {
    return require("./weather/31.png");
  },
  get "weather/32"() {
    return require("./weather/32.png");
  },
  get "weather/33"() {
    return require("./weather/33.png");
  },
  get "weather/34"() {
    return require("./weather/34.png");
  },
  // The same split in the forties: 46 to 49 stand bare, while 40 to 45 come with a letter further
  // down. "weather/46d" would give undefined.
  get "weather/46"() {
    return require("./weather/46.png");
  },
  get "weather/47"() {
    return require("./weather/47.png");
  },
  get "weather/48"() {
    return require("./weather/48.png");
  },
  get "weather/49"() {
    return require("./weather/49.png");
  },
  get "weather/50"() {
    return require("./weather/50.png");
  },
  // From here the letter is needed: "weather/20d" and "weather/20n" exist, "weather/20" doesn't.
  get "weather/20d"() {
    return require("./weather/20d.png");
  },
  get "weather/20n"() {
    return require("./weather/20n.png");
  },
  get "weather/21d"() {
    return require("./weather/21d.png");
  },
  get "weather/21n"() {
    return require("./weather/21n.png");
  },
  get "weather/24d"() {
    return require("./weather/24d.png");
  },
  get "weather/24n"() {
    return require("./weather/24n.png");
  },
  get "weather/25d"() {
    return require("./weather/25d.png");
  },
  get "weather/25n"() {
    return require("./weather/25n.png");
  },
  get "weather/26d"() {
    return require("./weather/26d.png");
  },
  get "weather/26n"() {
    return require("./weather/26n.png");
  },
  get "weather/27d"() {
    return require("./weather/27d.png");
  },
  get "weather/27n"() {
    return require("./weather/27n.png");
  },
  get "weather/28d"() {
    return require("./weather/28d.png");
  },
  get "weather/28n"() {
    return require("./weather/28n.png");
  },
  get "weather/29d"() {
    return require("./weather/29d.png");
  },
  get "weather/29n"() {
    return require("./weather/29n.png");
  },
  // Both letters are present for each number from 40 to 45, so once a code is known to be of this
  // kind, either letter finds a picture.
  get "weather/40d"() {
    return require("./weather/40d.png");
  },
  get "weather/40n"() {
    return require("./weather/40n.png");
  },
  get "weather/41d"() {
    return require("./weather/41d.png");
  },
  get "weather/41n"() {
    return require("./weather/41n.png");
  },
  get "weather/42d"() {
    return require("./weather/42d.png");
  },
  get "weather/42n"() {
    return require("./weather/42n.png");
  },
  get "weather/43d"() {
    return require("./weather/43d.png");
  },
  get "weather/43n"() {
    return require("./weather/43n.png");
  },
  get "weather/44d"() {
    return require("./weather/44d.png");
  },
  get "weather/44n"() {
    return require("./weather/44n.png");
  },
  get "weather/45d"() {
    return require("./weather/45d.png");
  },
  get "weather/45n"() {
    return require("./weather/45n.png");
  },
  // Codes below ten keep their leading zero. A code held as the number 1 has to be padded to two
  // digits first: "01" and then "d" gives "weather/01d", while "weather/1d" finds nothing.
  get "weather/01d"() {
    return require("./weather/01d.png");
  },
  get "weather/01n"() {
    return require("./weather/01n.png");
  },
  get "weather/02d"() {
    return require("./weather/02d.png");
  },
  get "weather/02n"() {
    return require("./weather/02n.png");
  },
  get "weather/03d"() {
    return require("./weather/03d.png");
  },
  get "weather/03n"() {
    return require("./weather/03n.png");
  },
  get "weather/04d"() {
    return require("./weather/04d.png");
  },
  get "weather/04n"() {
    return require("./weather/04n.png");
  },
  get "weather/05d"() {
    return require("./weather/05d.png");
  },
  get "weather/05n"() {
    return require("./weather/05n.png");
  },
  get "weather/06d"() {
    return require("./weather/06d.png");
  },
  get "weather/06n"() {
    return require("./weather/06n.png");
  },
  get "weather/07d"() {
    return require("./weather/07d.png");
  },
  get "weather/07n"() {
    return require("./weather/07n.png");
  },
  get "weather/08d"() {
    return require("./weather/08d.png");
  },
  get "weather/08n"() {
    return require("./weather/08n.png");
  },
  // The one code below ten without a letter. Padding gives "09", and adding "d" or "n" as for 01
  // to 08 would miss it.
  get "weather/09"() {
    return require("./weather/09.png");
  },
};

/**
 * Made from the keys, so it follows the list by itself: when a getter goes, each use of its name
 * as a literal becomes a type error. The type of the same name in file-types.ts covers other
 * names, those under "file/".
 */
export type PictureName = keyof typeof files;

/**
 * The same object under a stricter type, since `require` gives no useful type of its own. The
 * assignment reads no getter. Listing the keys doesn't either, but `Object.values`,
 * `Object.entries` or a spread runs every getter and so loads every picture at once. Unlike its
 * namesake in file-types.ts, this type has no string index, so a name made at run time has to be
 * narrowed to `PictureName` first.
 */
export const pictures: Record<PictureName, ImageSourcePropType> = files;
