import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { isOf } from '../../documents/issueRule';
import { SuggestionScreen } from '../../documents/SuggestionScreen';
import {
  getExportMaterialDetail,
  getListExportSuggesstion,
  postAddTheKhoCuonVaoLenhCapNguyenLieu,
} from '../requests';
import { LenhCapNguyenLieuSlice } from '../slice';

export default function ExportSuggestion() {
  const { id_LenhCapNguyenLieu, id_Kho, id_NPL, ...line } = useParams<'ExportSuggestion'>();
  const order = useFetch(getExportMaterialDetail({ id_LenhCapNguyenLieu }));
  const newest = order.data?.listLenhCap_ChiTiet.find(other => isOf(other, id_NPL)) ?? line;
  return (
    <SuggestionScreen
      slice={LenhCapNguyenLieuSlice}
      held={useAppSelector(state => state.LenhCapNguyenLieuReducer.listTheKhoCuon_Suggest)}
      ask={getListExportSuggesstion}
      of={{ id_Kho, id_NPL }}
      searches="submit"
      placeHolder="Tìm kiếm ..."
      colour={line.tenMau_VatTu}
      asked={line.soLuong_YeuCauCap}
      issued={newest.soLuong_XuatTheoCuon}
      addLabel="Thêm vào lệnh cấp"
      refusal={['Lỗi', 'Tài khoàn chưa được phân quyền']}
      add={(listTheKhoCuon, onSuccess) =>
        postAddTheKhoCuonVaoLenhCapNguyenLieu({ id_LenhCapNguyenLieu, listTheKhoCuon }, onSuccess)
      }
    />
  );
}
