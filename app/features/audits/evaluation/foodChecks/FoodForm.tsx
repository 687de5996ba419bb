import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { tellSaved } from '@/components/criteria/useSaving';
import { useForm } from '@/components/hooks/useForm';
import { NumberField } from '@/components/inputs/NumberField';
import { FailedPhotosBanner } from '@/components/photos/FailedPhotosBanner';
import { useUploads } from '@/components/photos/useUploads';
import { meansDecimals } from '@/components/quantities/decimals';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import type { AppAction } from '@/store/createReducer';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';
import type { RecordId } from '@/utils/recordId';

import { AuditPhotos } from '../../auditPlans/AuditPhotos';
import { areStored, type FoodKind, foodsFor, newestLines, newLine, taken, withStored } from './lines';
import { deleteFoodImage } from './requests';
import type { Food, Line, Sheet, StoredImage, Taken } from './types';

interface Props<F> {
  about: RecordId;
  /** The response that `initial` was made from; a new object after each reload. */
  reply: object;
  initial: Sheet<F>;
  /** Reloads `initial` before saving, to merge colleagues' changes. */
  readNow: () => Promise<Sheet<F> | undefined>;
  foods: Food[];
  kind: FoodKind<F>;
  refuse: (lines: Line<F>[]) => string | undefined;
  save: (sheet: Sheet<F>, stored: (told: Taken) => void) => AppAction;
  /** Uploads a photo of a saved line at once. If missing, photos are sent with the save. */
  upload?: (id: number, known: number, photo: Photo, stored: (image: StoredImage) => void) => AppAction;
  /** Whether a food passed, where that is judged. */
  verdictOf?: (
    line: Line<F>,
    edit: EditRow<Line<F>>,
  ) => { passed?: boolean; onJudge: (passed?: boolean) => void };
  renderDetails: (line: Line<F>, edit: EditRow<Line<F>>) => ReactNode;
}

const withoutPhotos = <F,>(line: Line<F>, photos: readonly Photo[]): Line<F> => ({
  ...line,
  localImages: line.localImages.filter(({ id }) => !photos.some(photo => photo.id === id)),
});

/** The foods of a meal, each with its quantity, its photos and what else is noted of it. */
export function FoodForm<F extends Food & { soLuong: string }>({
  about,
  reply,
  initial,
  readNow,
  foods,
  kind,
  refuse,
  save,
  upload,
  verdictOf,
  renderDetails,
}: Props<F>) {
  /** The response that the form was last filled with. */
  const shown = useRef(reply);
  const latest = useRef(reply);
  useEffect(() => {
    latest.current = reply;
  });
  /** Lines as they are saved: photos that are uploaded separately aren't part of a save. */
  const asSent = ({ lines: held }: Sheet<F>) =>
    upload ? held.map(line => (line.known === undefined ? line : { ...line, localImages: [] })) : held;
  /** Photos that the current save leaves out. */
  const photosLeft = useRef<Photo[]>([]);
  const form = useForm<Sheet<F>>(initial, {
    about,
    validate: ({ lines }) => refuse(lines),
    tell: refusal => void dialogs.tell('A3S_00', refusal, 'error'),
    send: async (sheet, _, known) => {
      const left = photosLeft.current;
      const toSend = sheet.lines.map(line => withoutPhotos(line, left));
      const entered = sheet.lines.filter(({ edited }) => edited);
      if (!(await meansDecimals(entered.map(({ soLuong }) => soLuong)))) return;
      const newest = await readNow();
      if (!newest) return;
      const lines = await newestLines(toSend, known.map(asSent), newest.lines, kind);
      return save({ ...newest, lines }, told => {
        form.setSaved(held => taken(held, { entered: sheet.lines, lines }, told));
        if (left.length)
          form.change(({ lines: saved }) => ({
            lines: saved.map(line => {
              const own = sheet.lines.find(({ key }) => key === line.key)?.localImages ?? [];
              return {
                ...line,
                localImages: [...own.filter(photo => left.includes(photo)), ...line.localImages],
              };
            }),
          }));
        // The current response is older than this save, so it mustn't replace the form's values.
        shown.current = latest.current;
        tellSaved(!left.length);
      });
    },
  });
  // A reload may show that an unconfirmed save has succeeded.
  const compare = useEffectEvent(() => {
    const sent = form.baseVersions.slice(1).map(asSent);
    if (!form.unconfirmed || !areStored(form.value.lines, sent, initial.lines, kind)) return;
    form.fillUntouched({ ...initial, lines: form.value.lines });
    form.setSaved(initial);
  });
  useEffect(() => compare(), [reply]);
  // A reload doesn't replace unsaved input.
  const isFree = !form.unsaved && !form.sending;
  const show = useEffectEvent(() => {
    if (shown.current !== reply) form.setSaved(initial);
    shown.current = reply;
  });
  useEffect(() => {
    if (isFree) show();
  }, [isFree, reply]);
  const { id, lines } = form.value;

  const changed = (key: string, change: (line: Line<F>) => object) => (held: Sheet<F>) => ({
    lines: held.lines.map(line => (line.key === key ? { ...line, ...change(line) } : line)),
  });
  const editLine =
    (key: string): EditRow<Line<F>> =>
    change =>
      form.change(
        changed(key, line => ({ ...(typeof change === 'function' ? change(line) : change), edited: true })),
      );
  const removeImage = (key: string, idFile: number) =>
    dispatch(
      deleteFoodImage(idFile, () =>
        form.setSaved(
          changed(key, line => ({ savedImages: line.savedImages.filter(({ id: held }) => held !== idFile) })),
        ),
      ),
    );

  const uploads = useUploads<Photo, Line<F>>(lines, {
    titleOf: ({ tenThucPham }) => tenThucPham,
    isSaved: ({ known }) => known !== undefined,
    remove: (line, photo) => form.change(changed(line.key, held => withoutPhotos(held, [photo]))),
    send:
      upload && id
        ? (line, photo) =>
            dispatchAndWait(
              upload(id, line.known!, photo, image =>
                form.setSaved(changed(line.key, held => withStored(held, photo, image))),
              ),
            )
        : undefined,
  });
  const [waits, setWaits] = useState(false);
  const submit = async () => {
    setWaits(true);
    photosLeft.current = await uploads.finish();
    setWaits(false);
    if (!photosLeft.current.length || lines.some(({ edited }) => edited)) form.submit();
  };

  const select = useRef<SelectHandle>(null);
  return (
    <>
      <FailedPhotosBanner {...uploads} />
      <FormScrollView contentContainerStyle={styles.lines}>
        {!lines.length && <Text style={styles.empty}>Chưa có thực phẩm nào</Text>}
        {lines.map(line => {
          const edit = editLine(line.key);
          return (
            <CriterionRow
              key={line.key}
              title={phrase`${line.tenThucPham} · ${line.soLuong}`}
              {...verdictOf?.(line, edit)}
              // New lines are expanded, and saving doesn't collapse them.
              opens={!initial.lines.some(({ key }) => key === line.key)}
            >
              <View style={styles.row}>
                <ChoiceField
                  required
                  label="Thực phẩm"
                  items={foodsFor(foods, lines, line.idThucPham)}
                  value={line}
                  idOf={({ idThucPham }: Food) => idThucPham}
                  textOf={({ tenThucPham }: Food) => tenThucPham}
                  onChange={({ idThucPham, tenThucPham }: Food) =>
                    edit({ idThucPham, tenThucPham } as Partial<Line<F>>)
                  }
                  style={styles.food}
                />
                {line.known === undefined && (
                  <RemoveButton
                    label={`Bỏ ${line.tenThucPham}`}
                    onPress={() => form.change({ lines: lines.filter(({ key }) => key !== line.key) })}
                  />
                )}
              </View>
              <NumberField
                label="Số lượng"
                value={line.soLuong}
                onChange={soLuong => edit({ soLuong } as Partial<Line<F>>)}
              />
              <AuditPhotos
                label="Ảnh"
                savedImages={line.savedImages}
                localImages={line.localImages}
                edit={change =>
                  form.change(
                    changed(line.key, held => (typeof change === 'function' ? change(held) : change)),
                  )
                }
                limit={Infinity}
                remove={photo => removeImage(line.key, Number(photo.id))}
              />
              {renderDetails(line, edit)}
            </CriterionRow>
          );
        })}
      </FormScrollView>
      <ButtonBar
        buttons={[
          { label: 'Thêm thực phẩm', role: 'other', onPress: () => select.current?.showModal() },
          {
            label: Strings.common.buttonSave,
            disabled: waits || form.sending || !form.unsaved,
            onPress: () => void submit(),
          },
        ]}
      />
      <SelectModal
        ref={select}
        title="Thêm thực phẩm"
        items={foodsFor(foods, lines)}
        renderItemText={({ tenThucPham }) => tenThucPham}
        selectedItems={[]}
        checkSelected={() => false}
        onSelected={(_, food) => form.change({ lines: [...lines, newLine(kind.blank, food)] })}
        allowSearch={foods.length > 10}
        startsWithSearch={false}
      />
    </>
  );
}

const styles = StyleSheet.create({
  lines: { paddingHorizontal: scaleSize(10) },
  empty: { ...AppTexts.note, padding: scaleSize(20), textAlign: 'center' },
  row: { alignItems: 'center', flexDirection: 'row' },
  food: { flex: 1 },
});
