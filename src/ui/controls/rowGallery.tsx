import { useState } from 'react';

import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { Chip } from './Chip';
import { ChoiceGroup } from './ChoiceGroup';
import { ChoiceRow } from './ChoiceRow';
import { LanguageRows } from './LanguageRows';
import { Row } from './Row';
import { SortSwitch } from './SortSwitch';
import { SwitchRow } from './SwitchRow';

const nothing = () => {};

function Rows() {
  const { translations } = useTranslations();
  const title = translations['ui.notice'];
  const text = translations['multiProfile.basicInfo.placeholder'];
  const arrow = <SvgIcon name="chevron-right" size={16} />;
  const [isOn, setOn] = useState(true);
  return (
    <>
      <Sample name="title alone, with an end, with all, disabled">
        <Row title={title} onPress={nothing} />
        <Row title={title} end={arrow} onPress={nothing} />
        <Row
          picture={<SvgIcon name="no-profile" size={40} />}
          title={title}
          mark={<Chip label={fixedTexts.startChat.signature} />}
          text={text}
          end={arrow}
          onPress={nothing}
        />
        <Row title={title} disabled onPress={nothing} />
      </Sample>
      <Sample name="SwitchRow">
        <SwitchRow title={title} value={isOn} onChange={setOn} />
        <SwitchRow title={title} text={text} value={!isOn} onChange={(value) => setOn(!value)} />
      </Sample>
    </>
  );
}

function Choices() {
  const { translations } = useTranslations();
  const [chosen, setChosen] = useState('male');
  return (['ring', 'check', 'frame'] as const).map((look) => (
    <Sample key={look} name={look}>
      <ChoiceGroup label={look} style={look === 'frame' && { gap: 10 }}>
        {(['male', 'female', 'gender.unknown', 'gender.other'] as const).map((key) => (
          <ChoiceRow
            key={key}
            look={look}
            isChosen={key === chosen}
            onChoose={() => setChosen(key)}
            disabled={key === 'gender.unknown'}
            title={translations[key]}
          />
        ))}
      </ChoiceGroup>
    </Sample>
  ));
}

function Orders() {
  const { translations } = useTranslations();
  const [order, setOrder] = useState<'asc' | 'desc'>('asc');
  const labels = {
    asc: translations['chatbotThreadBookmarks.sort.oldest'],
    desc: translations['chatbotThreadBookmarks.sort.newest'],
  };
  return <SortSwitch order={order} onChange={setOrder} labels={labels} />;
}

const Languages = () =>
  (['ring', 'filled'] as const).map((look) => (
    <Sample key={look} name={look}>
      <LanguageRows codes={['global', 'ko', 'de']} look={look} onChoose={nothing} />
    </Sample>
  ));

export const rowGallery: GallerySection[] = [
  { title: 'Row, SwitchRow', render: () => <Rows /> },
  { title: 'ChoiceRow', render: () => <Choices /> },
  { title: 'SortSwitch', render: () => <Orders /> },
  { title: 'LanguageRows', render: () => <Languages /> },
];
