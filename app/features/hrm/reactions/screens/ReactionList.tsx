/*
 * Lists who has reacted to a post, with one tab for each kind of reaction. A single read brings
 * all entries; the tabs, their counts and their pages are filtered from it, so changing tabs asks
 * the back end nothing. What was read also goes back into the post lists, so that the post behind
 * this screen shows the same reactions. A row opens the person, and has a follow button unless it
 * is the user's own.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { EmployeeUnitRow } from '@/components/people/EmployeeUnitRow';
import { ReactionIcon } from '@/components/reactions/ReactionIcon';
import { reactionKinds } from '@/components/reactions/reactions';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { FollowButton } from '../../people/FollowButton';
import { useOpenByCode } from '../../people/useOpenByCode';
import { changePost, reactionsIn } from '../../posts/lists';
import { HrmSlice } from '../../slice';
import { getHrm_ListReaction } from '../requests';

/** Who has reacted to a post, by the kind of reaction. */
export default function ReactionList() {
  const { idPost, typePost } = useParams<'HrmReactionList'>().data;
  const { maNS } = useUser();
  const openByCode = useOpenByCode();
  const read = useFetch(getHrm_ListReaction({ idPost, typePost }));
  const { data } = read;
  useEffect(() => {
    // Runs again whenever a read brings new data, and does nothing before the first. `maNS` goes
    // along so that the user's own entry can be found among the others.
    if (data) changePost(idPost, held => ({ ...held, ...reactionsIn(data, maNS) }));
  }, [data, idPost, maNS]);
  // The value is a tab's key, which is the reaction's code as text.
  const [shown, setShown] = useState('1');
  // Compares as text because pages are asked for by tab key. With reactions 1, 1 and 3, `of('1')`
  // has two entries and `of('3')` one. Until the data is there each page is empty and each count
  // 0.
  const of = (code: string) => (data ?? []).filter(({ idReaction }) => String(idReaction) === code);
  const tabs = reactionKinds.map(({ code, label }) => {
    const count = of(String(code)).length;
    const picture = <ReactionIcon code={code} size={scaleSize(20)} />;
    // The label is just the number beside the picture; `name` says in words which kind it counts.
    return { key: String(code), label: String(count), picture, name: `${label}: ${count}` };
  });
  return (
    <FeatureScreen slice={HrmSlice} title="Người đã bày tỏ cảm xúc">
      <TabPages
        tabs={tabs}
        value={shown}
        onChange={setShown}
        renderPage={code => (
          <AppFlatList
            data={of(code)}
            keyExtractor={({ id }) => String(id)}
            dataSource={read}
            renderItem={({ item }) => (
              <TouchableOpacity
                style={styles.row}
                activeOpacity={0.7}
                onPress={() => openByCode(item.maNS, { ignore: maNS })}
                role="button"
              >
                <EmployeeUnitRow
                  data={{ hoTen: item.hoTen, avatarUrl: item.avatarUrl, tenDonVi: item.tenDonViCha }}
                >
                  {item.maNS !== maNS && <FollowButton maNS={item.maNS} />}
                </EmployeeUnitRow>
              </TouchableOpacity>
            )}
          />
        )}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(16), paddingVertical: scaleSize(7) },
});
