/*
 * Returns the single battle entries for the requested span, with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPassSingleBattleMainResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<SingleBattleMainDBEntity>? allSingleBattle;

    public GetPassSingleBattleMainResponse() { }

    /// <summary>
    /// Leaving out the list gives null, which lets a failure be built from its code alone.
    /// </summary>
    public GetPassSingleBattleMainResponse(GameOPResultCode result, List<SingleBattleMainDBEntity>? allSingleBattle = null)
    {
        Result = result;
        this.allSingleBattle = allSingleBattle;
    }

    public override int Code => (int)RelayOperationCode.GetPassSingleBattleMainOperation;
}
