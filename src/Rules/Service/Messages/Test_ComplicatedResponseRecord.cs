/*
 * Holds the counts, rating and reward of one day for Test_ComplicatedResponse.RecordEachDay. It
 * has no message base class and no operation code, so it travels inside that response rather than
 * alone.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_ComplicatedResponseRecord
{
    [ProtoMember(1)] public int BattleCount;
    [ProtoMember(2)] public int WinCount;
    [ProtoMember(3)] public int afterELO;
    [ProtoMember(4)] public FinalRewardData? dayFinalReward;
    /// <summary>
    /// The numbers jump from 4 to 10 here. They identify the members on the wire, so they must stay
    /// as they are when members are moved or renamed.
    /// </summary>
    [ProtoMember(10)] public int openAlreadyFinishChest;
    [ProtoMember(11)] public int openNotStartCountDownChest;
    [ProtoMember(12)] public int openNewChestCount;

    public Test_ComplicatedResponseRecord() { }

    public Test_ComplicatedResponseRecord(
        int battleCount,
        int winCount = 0,
        int afterELO = 0,
        FinalRewardData? dayFinalReward = null,
        int openAlreadyFinishChest = 0,
        int openNotStartCountDownChest = 0,
        int openNewChestCount = 0)
    {
        BattleCount = battleCount;
        WinCount = winCount;
        this.afterELO = afterELO;
        this.dayFinalReward = dayFinalReward;
        this.openAlreadyFinishChest = openAlreadyFinishChest;
        this.openNotStartCountDownChest = openNotStartCountDownChest;
        this.openNewChestCount = openNewChestCount;
    }
}
