export { GroupChatThreadListItem } from './components/GroupChatThreadListItem';
export { GroupChatCreateScreen } from './screens/GroupChatCreateScreen';
export { GroupChatRelationshipScreen } from './screens/GroupChatRelationshipScreen';
export { GroupChatThreadEnterScreen } from './screens/GroupChatThreadEnterScreen';
export { GroupChatThreadScreen } from './screens/GroupChatThreadScreen';
export { GroupChatThreadSessionListScreen } from './screens/GroupChatThreadSessionListScreen';
export { GroupChatUserMessagesScreen } from './screens/GroupChatUserMessagesScreen';
