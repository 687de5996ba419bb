import { AppColors } from '@/theme';

import {
  getDataCreateAddCaNhan,
  getDataCreateAddDonVi,
  getDataCreateAddPhongBan,
  postDataCreateAddCaNhan,
  postDataCreateAddDonVi,
  postDataCreateAddPhongBan,
} from './actions';
