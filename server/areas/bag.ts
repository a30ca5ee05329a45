import { area } from '../area';

export default area({
  begin(role) {
    if (!role.sample) return;
    role.give(
      [10, 1001001, 5],
      [10, 1001002, 2],
      [10, 1001006, 3],
      [10, 1002010, 1],
      [10, 1002011, 2],
      [10, 1002012, 1],
      [10, 1002013, 3],
      [10, 1051001, 20],
      [10, 1051002, 8],
    );
  },
  m_bag_get_bag_info_tos: role => ({ goods_list: role.goods }),
});
