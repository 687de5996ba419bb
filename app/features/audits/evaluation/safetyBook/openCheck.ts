import { navigate } from '@/navigation/NavigationService';

export const openCheck = ({ id_KiemTra, ngayKiemTra, hoTen }: App.Routes['SafetyBookCheck']) =>
  navigate('SafetyBookCheck', { id_KiemTra, ngayKiemTra, hoTen });
