/*
 * Returns the ids of the players who are online, with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentOnlinePlayerResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<string>? currentOnlineIDList;

    public GetCurrentOnlinePlayerResponse() { }

    /// <summary>
    /// Without a list the field stays null, so a reader must handle null.
    /// </summary>
    public GetCurrentOnlinePlayerResponse(GameOPResultCode result, List<string>? currentOnlineIDList = null)
    {
        Result = result;
        this.currentOnlineIDList = currentOnlineIDList;
    }

    public override int Code => (int)RelayOperationCode.GetCurrentOnlinePlayerOperation;
}
