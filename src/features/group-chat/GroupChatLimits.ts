/** `characters` is how many can be added to a room. The others are the longest texts, in letters. */
export const GroupChatLimits = {
  characters: 5,
  roomName: 30,
  scene: 150,
  intention: 30,
  role: 30,
} as const;
