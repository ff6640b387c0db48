import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  type ViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useReducedMotion } from '@/platform/useReducedMotion';
import { ModalWindow } from '@/ui/dialogs/ModalWindow';
import { useAppearance } from '@/ui/theme/useAppearance';

import { pullHandlers } from './pullHandlers';
import { useContentHold } from './useContentHold';
import { useLeavingCopy } from './useLeavingCopy';

export type SheetLook = {
  /** Leaves a gap below the sheet. The content has to bring its own background. */
  isFloating?: boolean;
};

type SheetProps = {
  isOpen: boolean;
  onClose: () => void;
  /** Called when the sheet has slid away. */
  onGone: () => void;
  children: ReactNode;
} & SheetLook;

const KeepOpenContext = createContext<(keepsOpen: boolean) => void>(() => {});

/** While `keepsOpen` is true, neither dragging nor a tap beside the surrounding sheet closes it. */
export function useKeepSheetOpen(keepsOpen: boolean) {
  const setKeepsOpen = use(KeepOpenContext);
  useEffect(() => setKeepsOpen(keepsOpen), [setKeepsOpen, keepsOpen]);
}

/**
 * A panel that slides up from the bottom. People can drag it down. When `isOpen` becomes false, it
 * slides away and then calls `onGone`.
 */
export function Sheet({ isOpen, onClose, onGone, isFloating = false, children }: SheetProps) {
  const { tokens } = useAppearance();
  const isMotionReduced = useReducedMotion();
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const [keepsOpen, setKeepsOpen] = useState(false);
  /** 0 is below the edge of the screen, 1 is in place. */
  const [position] = useState(() => new Animated.Value(0));
  const panel = useRef<ViewInstance>(null);
  useLeavingCopy(panel);
  const holdContent = useContentHold();

  useEffect(() => {
    // Otherwise, the keyboard of the screen behind would cover the sheet.
    if (Platform.OS !== 'web') Keyboard.dismiss();
  }, []);

  const slide = (toValue: 0 | 1, then?: () => void) =>
    Animated.timing(position, {
      toValue,
      duration: isMotionReduced ? 0 : 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => finished && then?.());

  const follow = useEffectEvent(() => (isOpen ? slide(1) : slide(0, onGone)));
  useEffect(() => follow(), [isOpen]);

  const pull = pullHandlers({
    onStart: () => holdContent(true),
    onMove: (distance) => position.setValue(1 - Math.max(0, distance) / height),
    onEnd(distance, speed) {
      holdContent(false);
      if (!keepsOpen && (distance > height / 3 || speed > 0.8)) onClose();
      else slide(1);
    },
  });

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <ModalWindow
      placement="flex-end"
      backdropColor={tokens['base-status-dimmed']}
      backdropOpacity={position}
      opensUnderFinger
      onRequestClose={onClose}
      onBackdropPress={keepsOpen ? undefined : onClose}
    >
      <Animated.View
        ref={panel}
        {...(isOpen && pull)}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.panel,
          isFloating
            ? styles.floating
            : { paddingBottom: bottom, backgroundColor: tokens['base-grayscale-background'] },
          { transform: [{ translateY }] },
        ]}
      >
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          <KeepOpenContext value={setKeepsOpen}>{children}</KeepOpenContext>
        </ScrollView>
      </Animated.View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxHeight: '90%',
    paddingTop: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    // Otherwise, pulling with a mouse would select text.
    userSelect: 'none',
  },
  // The gap belongs to the panel, so that the panel slides away completely. A tap there closes the sheet.
  floating: {
    maxHeight: '100%',
    paddingBottom: 150,
    paddingHorizontal: 50,
    pointerEvents: 'box-none',
  },
  content: { flexGrow: 0 },
});
