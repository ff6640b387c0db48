/** In letters, but for the characters that can be added to a room. */
export const GroupChatLimits = {
  characters: 5,
  roomName: 30,
  scene: 150,
  intention: 30,
  role: 30,
} as const;
