/*
 * Carries a test command for the single-battle event: the cheat type selects the action, and the
 * three parameters are general-purpose values that default to 0 or null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_SingleBattleCheatRequest : RequestBase
{
    [ProtoMember(10)] public ESingleBattleCheatType cheatType;
    [ProtoMember(20)] public int intParam;
    [ProtoMember(30)] public long longParam;
    [ProtoMember(40)] public string? strParam;

    public Test_SingleBattleCheatRequest() { }

    public Test_SingleBattleCheatRequest(ESingleBattleCheatType cheatType, int intParam = 0, long longParam = 0, string? strParam = null)
    {
        this.cheatType = cheatType;
        this.intParam = intParam;
        this.longParam = longParam;
        this.strParam = strParam;
    }

    public override int Code => (int)RelayOperationCode.Test_SingleBattleCheatOperation;
}

/// <summary>
/// The number is what protobuf sends, so changing one alters the meaning of existing messages. A
/// request without a type reads as FinishBattle, the value 0.
/// </summary>
public enum ESingleBattleCheatType
{
    FinishBattle = 0,
    ClearScore = 1,
}
