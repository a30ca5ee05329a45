import { BaseModel } from '../../../Manager/BaseModel';
import { tellClosed } from '../../TipAlert/tellClosed';
import type { EnumCompanyType } from './EnumCompanyType';

/** The protocol has no word for the company's buildings yet, so nothing is sent. */
export class CompanyLevelUpModel extends BaseModel {
  override InitTocHandle() {}

  m_buildding_appoint_tos(_buildingType: EnumCompanyType, _buildingArg: number, _cardIds: number[]) {
    tellClosed();
  }

  BuildingUplevFinishTos(_departType: EnumCompanyType, _param: number) {}

  BuildingUplevQuickTos(_departType: EnumCompanyType | null, ..._payment: [number, number, number]) {
    tellClosed();
  }

  m_pd_comp_set_name_tos(_name: string) {
    tellClosed();
  }
}
