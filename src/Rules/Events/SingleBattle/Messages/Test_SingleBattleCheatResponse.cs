/*
 * Answers a Test_SingleBattleCheatRequest, whose operation code it shares, with a result code and
 * the event's updated data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_SingleBattleCheatResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public UpdateSingleBattleData? newSingleEventData;

    public Test_SingleBattleCheatResponse() { }

    public Test_SingleBattleCheatResponse(GameOPResultCode resultCode, UpdateSingleBattleData? newSingleEventData = null)
    {
        // newSingleEventData stays null when only a result code is passed, so readers must check
        // it.
        this.resultCode = resultCode;
        this.newSingleEventData = newSingleEventData;
    }

    public override int Code => (int)RelayOperationCode.Test_SingleBattleCheatOperation;
}
