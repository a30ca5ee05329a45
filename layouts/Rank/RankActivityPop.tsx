import { colour } from '../../art/palette';
import {
  Alcove,
  Avatar,
  Caption,
  DarkCard,
  DarkRow,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  Rows,
  View,
  Window,
} from '../kit';

const middle = { height: 80, valign: 'middle' } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window
      titleVar="title"
      close="btnReturn"
      dark
      width={640}
      height={960}
      y={264}
      behind={<Alcove view="res/Image/Rank/gallery.png" who="res/DragonBones/Achievement/presenter.sk" width={640} />}
    >
      <LightNote text="名次" x={42} y={12} fontSize={22} />
      <LightNote text="玩家" x={196} y={12} fontSize={22} />
      <LightNote var="valName" x={384} y={12} width={180} align="right" fontSize={22} />
      <Rows var="rankList" x={12} y={50} width={576} height={686} spaceY={8}>
        <DarkRow width={576} height={80}>
          <Image var="imgRank" x={22} y={6} width={61} height={68} visible={false} />
          <Caption var="labIndex" width={104} align="center" fontSize={30} color={colour.lilac} {...middle} />
          <Avatar pictureVar="imgHead" ring="avatar_grape" x={108} y={8} width={62} />
          <LightText var="labName" x={184} fontSize={26} bold {...middle} />
          <GoldText var="labLev" x={372} width={180} align="right" fontSize={28} {...middle} />
        </DarkRow>
      </Rows>
      <LightNote var="labTip" text="还没有人上榜" y={430} width={600} align="center" fontSize={26} visible={false}>
        <Image skin="Rank/noCup.png" x={220} y={-180} width={160} height={160} />
      </LightNote>
      <DarkCard kind="card_dusk_on" x={12} y={750} width={576} height={80}>
        <LightText text="我的排名" x={30} fontSize={26} {...middle} />
        <GoldText var="myRank" x={352} width={200} align="right" fontSize={34} {...middle} />
      </DarkCard>
    </Window>
  </View>
);
