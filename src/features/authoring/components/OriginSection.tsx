import { useController } from 'react-hook-form';

import { CharacterOriginSelector } from './CharacterOriginSelector';
import { CharacterSettingSection } from './CharacterSettingSection';
import { useChatbotFormContext } from './ChatbotFormProvider';
import { FieldPlace } from './FieldPlace';

export function OriginSection() {
  const { control } = useChatbotFormContext().form;
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name: 'characterOrigin' });
  return (
    <FieldPlace name="characterOrigin">
      <CharacterSettingSection hasError={error !== undefined}>
        <CharacterOriginSelector value={value} onPick={onChange} />
      </CharacterSettingSection>
    </FieldPlace>
  );
}
