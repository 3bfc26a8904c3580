/**
 * Talks between two friends: a line that starts with ">" is the first one's, with "<" the other's. Placeholders in
 * braces get new values in each use.
 */
export const dialogues = [
  `> you on tonight?
  < after {hour}, food first
  > what are you having
  < leftover noodles, the glamour never stops
  > ok, {hour} it is. {game}?
  < {game}. And no excuses about your mouse this time
  > it double clicks!!
  < it has double clicked for a YEAR
  > see you at {hour} 👋`,
  `< did you see the patch notes
  > no, at work. Bad?
  < they touched {map} again
  > NO
  < the whole left side is open now
  > that was my corner
  < it was everybody's corner, that's why they did it
  > I'll need a week to grieve`,
  `> gg, what a comeback
  < my hands are still shaking
  > from 2–11!! Who does that
  < we do, apparently
  > {friend} went quiet for the last four rounds, I thought the line was gone
  < {friend} was praying
  > clip it please
  < already did. You scream at the end
  > that was a tactical call`,
  `< {friend} asks if there's room on Saturday
  > always
  < they've never played {game} though
  > neither have you, judging by yesterday
  < wow
  > 😇
  < I carried you through {map}, have some respect`,
  `> can you look at my settings later? everything feels slow since the update
  < did you check that it didn't go back to 60
  > go back to 60 what
  < hertz
  > …
  > I have been playing at 60 for two weeks
  < I am telling everybody
  > please don't
  < too late, {friend} knows`,
  `< running ten minutes late
  > no stress, I'm in a warm-up with {friend}
  < how is it going
  > we lost to somebody called SoupDragon
  < respectable name
  > respectable aim, too`,
  `> what was the name of that place with the good coffee
  < the one by the station?
  > no, where we sat after the meetup
  < ah! Two Owls
  > YES thank you
  < are you going now? bring me one
  > you live 400 km away
  < so it'll be iced`,
  `< I think I've found my main
  > again?
  < this time it's real
  > you said that about the last three
  < those were practice
  > ok, show me tonight on {map}
  < prepare to be carried`,
  `> {friend} signed us up for the community cup
  < signed WHO up
  > you, me, {friend} and whoever we find
  < when is it
  > Sunday, {hour}
  < I have a family thing until lunch but that works
  > first round is best of three, so bring snacks
  < my whole strategy is snacks`,
  `< ok serious question
  > go on
  < do we keep {map} in the pool or do we ban it every single time
  > ban
  < we never get better at it that way
  > we also never lose on it that way
  < …that's actually true`,
  `> how did the exam go?
  < good, I think? The last question was strange but everybody says so
  > proud of you
  < thank you for the quiz on Monday, two of those came up!
  > I accept payment in carries
  < {hour}, {game}, I'll make it worth it`,
  `< internet is down here, writing from my phone
  > so no {game}?
  < the technician comes "between 8 and 17"
  > classic
  < I have read the back of the shampoo bottle. Twice
  > any good?
  < strong start, weak ending`,
  `> look who finally made it out of Gold
  < NO WAY
  > promotion game went to overtime, I nearly fell off the chair
  < I want to see the replay, all of it, with commentary
  > you'll get the commentary whether you want it or not
  < congratulations, you absolute machine 🎉
  > couldn't have done it without you telling me to go to bed at 1`,
  `< are you also getting that sound bug
  > the footsteps behind you that aren't there?
  < yes!! I turned around eleven times in one round
  > I thought somebody was living in my walls
  < {friend} says restarting the launcher helps
  > that's what somebody in my walls would say`,
]

/** The evening of a whole group; numbers say who speaks. */
export const groupEvening = `0 who's in for tonight? I was thinking {game} at {hour}
1 me!
2 me too but I have to leave at eleven
3 depends, is it five of us or do we get a random again
0 five if {friend} is done with work
4 done at seven, home at half past, hungry until eight
1 so {hour} is fine
2 can we please warm up first. Last time I was asleep for the whole first map
3 you were asleep for the second one, too
2 rude but fair
4 I'll bring the new strat for {map}
0 the one where we all run left?
4 it's MORE than running left
1 it's running left with conviction
3 😂😂😂
0 ok, lobby opens ten minutes before. Headsets charged please, looking at nobody in particular
1 you're looking at me
0 I'm looking at you
2 see you later`

export const slots: Record<string, readonly string[]> = {
  hour: ['seven', 'half past seven', 'eight', 'half past eight', 'nine'],
  game: ['Valorant', 'Overwatch', 'ranked', 'customs', 'something silly'],
  friend: ['cara', 'milo', 'nova', 'LunaPark', 'rowan'],
  map: ['the harbour map', 'the desert one', 'the night map', 'the bridge', 'the greenhouse'],
}
