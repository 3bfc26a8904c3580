/** Typical tasks in each area, as the controls to press in turn from Home. Afterwards the user explores from there. */
export const errands = [
  [/^Create$/, /^Create Post/, /Type Something/],
  [/^Comments/, /^Comment as/],
  [/^Create$/, /^Create Lobby/, /^Just chatting Lobby/, /^Next/, /^Select/, /^Send Invite/, /^Join with Voice/],
  [/^Just chatting|^Ranked until/, /^Join Lobby/, /^Join with Voice/],
  [/^View Lobby/, /^Join with Voice/],
  [/^Find Players/, /^(VALORANT|Call of Duty)/, /^Find Players/, /^Accept/],
  [/^Messages/, /^New message/, /^Select/, /^Next/, /^Message/],
  [/^Discover/, /^(Add|Accept)/, /^Search/],
  [/^Events/, /(Ends|Starts) in/, /^Join$/, /^(Select|Full Team)/],
  [/^Alerts/, /^Accept/],
  [/^Profile$/, /^Edit/, /^Tolva ID|^First Name/],
  [/^Friends$/, /Create Group/, /^Group Name/],
  [/^Friends$/, /Sunday Squad|Night Shift/, /^Group Details/],
  [/^Friends$/, /Healers’ Union|Night Owls|The Crypt/, /^Community Settings/],
  [/^Friends$/, /Block by Block|Aerial Academy/, /^Join/],
  [/^Friends$/, /^Settings/, /^Notifications|^Games/],
]
