/*
 * Carries the settings for a run of battles and chest openings, which Test_ComplicatedResponse
 * answers.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_ComplicatedRequest : RequestBase
{
    [ProtoMember(10)] public int day;
    [ProtoMember(20)] public int battleCount;
    [ProtoMember(30)] public float winRate;
    [ProtoMember(40)] public float spendTimeOpenChest;

    public Test_ComplicatedRequest() { }

    /// <summary>
    /// Only day has to be given. The others default to 0, which is also what a reader gets for a
    /// number that wasn't sent.
    /// </summary>
    public Test_ComplicatedRequest(int day, int battleCount = 0, float winRate = 0, float spendTimeOpenChest = 0)
    {
        this.day = day;
        this.battleCount = battleCount;
        this.winRate = winRate;
        this.spendTimeOpenChest = spendTimeOpenChest;
    }

    public override int Code => (int)RelayOperationCode.Test_ComplicatedOperation;
}
