import { useParams } from '@/navigation/useParams';

import { RollByRoll } from '../../rolls/RollByRoll';
import type { CayVaiItem } from '../../types';
import { RollForm } from '../RollForm';

export default function SpreadingFabric() {
  const params = useParams<'SpreadingFabric'>();
  return (
    <RollByRoll<CayVaiItem> opened={params.roll}>
      {(roll, onNext) => <RollForm opened={{ ...params, roll }} onNext={onNext} />}
    </RollByRoll>
  );
}
