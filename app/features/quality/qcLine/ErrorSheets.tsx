import { type Ref, useImperativeHandle, useRef } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppColors } from '@/theme';
import { randomID } from '@/utils/ids';
import { phrase } from '@/utils/phrase';

import { staffByCluster } from './config';
import type { CatalogueError, ChiTietItem, ChosenError } from './types';
import type { Line } from './useLine';

interface Props {
  ref: Ref<Pick<SelectHandle, 'showModal'>>;
  line: Line;
  onPicked: (error: ChosenError) => void;
}

const nothing = () => false;

/** Low enough for the thumb of the hand that holds the phone. */
const low = 72;

/** Asks for an error, then where it is, then who sewed it: a tap or two each. */
export function ErrorSheets({ ref, line, onPicked }: Props) {
  const errors = useRef<SelectHandle>(null);
  const parts = useRef<SelectHandle>(null);
  const people = useRef<SelectHandle>(null);
  const picked = useRef<Partial<CatalogueError & ChiTietItem>>({});
  useImperativeHandle(ref, () => ({
    showModal: () => {
      line.complete();
      errors.current?.showModal();
    },
  }));

  const goOn = (choice: typeof picked.current, next: typeof errors) => {
    picked.current = { ...picked.current, ...choice };
    next.current?.showModal();
  };
  const finish = (person?: Pick<ChosenError, 'maNS_ID' | 'maNS' | 'cumID'>) =>
    onPicked({ ...(picked.current as CatalogueError & ChiTietItem), ...person, id: randomID() });

  const grouped = line.clusters.length > 0;
  const each = { selectedItems: [], checkSelected: nothing };
  return (
    <>
      <SelectModal
        {...each}
        ref={errors}
        title="Chọn lỗi"
        items={line.catalogue}
        read={line.read.catalogue}
        renderItemText={({ codeItem, tenLoi }) => phrase`${codeItem} - ${tenLoi}`}
        sectionOf={({ tenNguyenNhan }) => tenNguyenNhan}
        folds
        allowSearch
        height={low}
        startsWithSearch={false}
        searchLabel="Tìm kiếm lỗi"
        searchPlaceholder="Nhập từ khoá để tìm kiếm lỗi..."
        onSelected={(_, error) => goOn(error, parts)}
      />
      <SelectModal
        {...each}
        ref={parts}
        title="Lỗi ở đâu?"
        items={line.parts}
        read={line.read.parts}
        renderItemText={({ tenChiTiet }) => tenChiTiet}
        onSelected={(_, part) => goOn(part, people)}
      />
      <SelectModal
        {...each}
        ref={people}
        title="Ai may?"
        items={
          grouped
            ? staffByCluster(line.clusters, line.staff)
            : line.staff.map(person => ({ ...person, tenCum: '' }))
        }
        read={line.read.staff}
        renderItemText={({ maNS, hoTen }) => phrase`${maNS} - ${hoTen}`}
        sectionOf={({ tenCum }) => tenCum.toUpperCase()}
        folds={grouped}
        allowSearch
        height={low}
        startsWithSearch={false}
        onSelected={(_, { maNS_ID, maNS, cumID }) => finish({ maNS_ID, maNS, cumID })}
        footer={
          !line.needsStaff && (
            <AppButton
              label="Bỏ qua"
              style={{ backgroundColor: AppColors.orangeMVA, borderColor: AppColors.orangeMVA }}
              onPress={() => {
                people.current?.hideModal();
                finish();
              }}
            />
          )
        }
      />
    </>
  );
}
