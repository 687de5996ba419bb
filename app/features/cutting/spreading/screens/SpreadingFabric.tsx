import { useState } from 'react';

import { useParams } from '@/navigation/useParams';

import { RollForm } from '../RollForm';

/** The rolls of a lay, one after the other, each in a form of its own. */
export default function SpreadingFabric() {
  const params = useParams<'SpreadingFabric'>();
  const [{ place, opened }, setRoll] = useState({ place: 0, opened: params });
  return (
    <RollForm
      key={place}
      opened={opened}
      onNext={roll => setRoll({ place: place + 1, opened: { ...params, roll } })}
    />
  );
}
