import { View } from 'react-native';

import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { ThemedText } from '@/ui/text/ThemedText';

import { RecordList, type RecordListProps } from './RecordList';

const twoSeconds = () => new Promise<void>((resolve) => setTimeout(resolve, 2000));

const states: Record<string, Partial<RecordListProps<{ id: string }>>> = {
  'first load': {},
  failed: { error: new Error() },
  empty: { items: [] },
  'another choice on its way': { items: [{ id: '1' }, { id: '2' }], isPrevious: true },
  'more to come': {
    items: [{ id: '1' }, { id: '2' }],
    hasNextPage: true,
    isFetchingNextPage: true,
  },
};

const Lists = () =>
  Object.entries(states).map(([name, state]) => (
    <Sample key={name} name={name}>
      <View style={{ height: 160 }}>
        <RecordList
          items={undefined}
          refresh={twoSeconds}
          renderItem={({ id }) => <ThemedText style={{ padding: 12 }}>{id}</ThemedText>}
          itemHeight={40}
          {...state}
        />
      </View>
    </Sample>
  ));

export const gallery: GallerySection[] = [{ title: 'RecordList', render: () => <Lists /> }];
