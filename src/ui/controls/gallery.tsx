import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { Button } from './Button';
import {
  type ButtonColor,
  type ButtonSize,
  type ButtonType,
  type ButtonVariant,
  sizeStyles,
} from './buttonStyles';
import { Chip } from './Chip';
import type { ChipStatus } from './chipStyles';
import { CloseButton } from './CloseButton';
import { ExpandableText } from './ExpandableText';
import { fieldGallery } from './fieldGallery';
import { IconButton } from './IconButton';
import { JamBadge } from './JamBadge';
import { PlainIntimacyLevelBadge } from './PlainIntimacyLevelBadge';
import { Radio } from './Radio';
import { rowGallery } from './rowGallery';
import { ToggleButton } from './ToggleButton';
import { WalletChip } from './WalletChip';

const variants: ButtonVariant[] = [
  'primary',
  'secondary',
  'secondaryV2',
  'ghost',
  'unstyled',
  'border',
  'disabled',
  'white',
  'gradient',
  'thirdly',
];
const sizes = Object.keys(sizeStyles) as ButtonSize[];
const types: ButtonType[] = ['bg', 'stroke', 'text', 'box'];
const colors: ButtonColor[] = ['primary', 'secondary', 'gray', 'gr'];
const statuses: ChipStatus[] = [
  'primary',
  'off',
  'secondary',
  'ghost',
  'accent',
  'alert',
  'green',
  'pink',
  'border',
];

const nothing = () => {};
const twoSeconds = () => new Promise((resolve) => setTimeout(resolve, 2000));

function Buttons() {
  const { translations } = useTranslations();
  const [presses, setPresses] = useState(0);
  const label = translations['ui.retry'];
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} name={variant} isRow>
          <Button variant={variant} size="medium" onPress={nothing}>
            {label}
          </Button>
          <Button variant={variant} size="medium" startIconName="refresh" onPress={nothing}>
            {label}
          </Button>
          <Button variant={variant} size="medium" disabled onPress={nothing}>
            {label}
          </Button>
        </Sample>
      ))}
      {sizes.map((size) => (
        <Sample key={size} name={`size ${size}`} isRow>
          <Button size={size} startIconName="heart" onPress={nothing}>
            {label}
          </Button>
        </Sample>
      ))}
      {types.map((type) => (
        <Sample key={type} name={`${type}: ${colors.join(', ')}`} isRow>
          {colors.map((color) => (
            <Button key={color} type={type} color={color} size="M" onPress={nothing}>
              {label}
            </Button>
          ))}
        </Sample>
      ))}
      <Sample name="full width, long label, price beside the label">
        <View style={{ gap: 8 }}>
          <Button onPress={nothing}>{translations['multiProfile.basicInfo.placeholder']}</Button>
          <Button
            type="bg"
            color="secondary"
            end={<JamBadge amount={10} prevPrice={30} />}
            onPress={nothing}
          >
            {translations['confirm']}
          </Button>
        </View>
      </Sample>
      <Sample name="takes the next press after two seconds" isRow>
        <Button
          size="medium"
          onPress={() => {
            setPresses(presses + 1);
            return twoSeconds();
          }}
        >
          {`${label} ${presses}`}
        </Button>
      </Sample>
    </>
  );
}

function IconButtons() {
  const { translations } = useTranslations();
  const label = translations['ui.close'];
  return (
    <>
      <Sample name="regular, 32, disabled, without an action" isRow>
        <IconButton name="close" label={label} onPress={nothing} />
        <IconButton name="close" label={label} size={32} onPress={nothing} />
        <IconButton name="close" label={label} disabled onPress={nothing} />
        <IconButton name="check-verified" label={translations['ui.verified']} />
      </Sample>
      <Sample name="naked, 24, coloured, disabled" isRow>
        <IconButton variant="naked" name="more" label={label} onPress={nothing} />
        <IconButton variant="naked" name="more" label={label} size={24} onPress={nothing} />
        <IconButton variant="naked" name="heart" label={label} color="#FF2E7F" onPress={nothing} />
        <IconButton variant="naked" name="more" label={label} disabled onPress={nothing} />
      </Sample>
      <Sample name="CloseButton" isRow>
        <CloseButton onPress={nothing} />
      </Sample>
    </>
  );
}

function Chips() {
  const { translations } = useTranslations();
  const [isOn, setOn] = useState(true);
  const label = translations['ui.character'];
  const toggle = { disabled: false, onPress: () => setOn(!isOn) };
  return (
    <>
      <Sample name={statuses.join(', ')} isRow>
        {statuses.map((status) => (
          <Chip key={status} status={status} label={label} />
        ))}
      </Sample>
      <Sample name="medium, bold" isRow>
        <Chip size="medium" label={label} />
        <Chip size="medium" label={label} status="secondary" bold />
      </Sample>
      <Sample name="on and off: filled, empty, disabled" isRow>
        <Chip {...toggle} label={label} size="medium" type="filled" onOff={isOn ? 'on' : 'off'} />
        <Chip {...toggle} label={label} size="medium" type="empty" onOff={isOn ? 'on' : 'off'} />
        <Chip {...toggle} label={label} size="medium" type="empty" onOff="off" disabled />
      </Sample>
    </>
  );
}

function Switches() {
  const { translations } = useTranslations();
  const [isOn, setOn] = useState(true);
  const [choice, setChoice] = useState('male');
  return (
    <>
      <Sample name="switch, without an action" isRow>
        <ToggleButton label={translations['ui.notice']} value={isOn} onChange={setOn} />
        <ToggleButton label={translations['ui.notice']} value={isOn} />
      </Sample>
      <Sample name="radio" isRow>
        {(['male', 'female'] as const).map((key) => (
          <Radio key={key} checked={choice === key} onChange={() => setChoice(key)}>
            {translations[key]}
          </Radio>
        ))}
      </Sample>
      <Sample name="check mark with small text, without an action" isRow>
        <Radio role="checkbox" textSize="small" checked={isOn} onChange={setOn}>
          {translations['multiProfile.basicInfo.placeholder']}
        </Radio>
        <Radio checked={isOn}>{translations['ui.notice']}</Radio>
      </Sample>
    </>
  );
}

const Prices = () => (
  <>
    <Sample name="price, before, sign" isRow>
      <JamBadge amount={30} />
      <JamBadge amount={5} prevPrice={10} />
      <JamBadge amount={30} showSign />
      <JamBadge amount={5} prevPrice={5} />
    </Sample>
    <Sample name="icon first: 10, 14" isRow>
      <JamBadge reverse amount={5} prevPrice={10} />
      <JamBadge reverse amount={5} prevPrice={10} size={14} />
    </Sample>
  </>
);

const Wallet = () => (
  <Sample name="jam, tickets" isRow>
    <WalletChip kind="jam" amount="12,345" label="12,345" onPress={nothing} />
    <WalletChip kind="ticket" amount={3} label="3" onPress={nothing} />
  </Sample>
);

function Texts() {
  const { translations } = useTranslations();
  const long = translations['verified_user.modal.description'].repeat(2);
  return (
    <>
      <Sample name="2 lines">
        <ExpandableText numberOfLines={2}>{long}</ExpandableText>
      </Sample>
      <Sample name="3 lines, large, at the right, no arrow">
        <ExpandableText numberOfLines={3} variant="p18" moreTextAlign="right" showChevron={false}>
          {long}
        </ExpandableText>
      </Sample>
      <Sample name="6 lines, all fits">
        <ExpandableText numberOfLines={6}>{translations['ui.empty']}</ExpandableText>
      </Sample>
    </>
  );
}

const Levels = () => (
  <Sample name="1 to 5, pressable, large" isRow>
    {[1, 2, 3, 4, 5].map((level) => (
      <PlainIntimacyLevelBadge key={level} intimacyLevel={level} />
    ))}
    <PlainIntimacyLevelBadge intimacyLevel={3} onPress={nothing} />
    <PlainIntimacyLevelBadge intimacyLevel={3} size={14} />
  </Sample>
);

export const gallery: GallerySection[] = [
  { title: 'Button', render: () => <Buttons /> },
  { title: 'IconButton', render: () => <IconButtons /> },
  { title: 'Chip', render: () => <Chips /> },
  { title: 'ToggleButton, Radio', render: () => <Switches /> },
  ...rowGallery,
  ...fieldGallery,
  { title: 'ExpandableText', render: () => <Texts /> },
  { title: 'JamBadge', render: () => <Prices /> },
  { title: 'PlainIntimacyLevelBadge', render: () => <Levels /> },
  { title: 'WalletChip', isInRoom: true, render: () => <Wallet /> },
];
