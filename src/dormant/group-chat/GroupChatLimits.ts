/**
 * `characters` is how many characters people can add to a room. The others are the greatest lengths
 * of texts.
 */
export const GroupChatLimits = {
  characters: 5,
  roomName: 30,
  scene: 150,
  intention: 30,
  role: 30,
} as const;
