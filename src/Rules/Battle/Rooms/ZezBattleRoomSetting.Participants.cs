namespace ZarnGame;

public partial class ZezBattleRoomSetting
{
    /// <summary>Not sent: the queue entries that the room was made from.</summary>
    public List<ZezMM_MatchingData> matchDatas { get; set; } = [];

    /// <summary>Makes <see cref="matchDatas"/> again from the battle's players, for a setting that was sent or stored.</summary>
    public void ReconstructMatchDatas_InServantServer() =>
        matchDatas = battleSetting.playerInfoList.ConvertAll(info => new ZezMM_MatchingData { playerInfo = info, gameMode = battleSetting.gameMode });
}
