/*
 * Asks for players by name and carries a query number, which is 0 unless the caller gives one;
 * SearchOtherPlayerResponse brings the matches.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SearchOtherPlayerRequest : RequestBase
{
    [ProtoMember(10)] public string? playerName;
    [ProtoMember(20)] public int queryNumber;

    public SearchOtherPlayerRequest() { }

    public SearchOtherPlayerRequest(string? playerName, int queryNumber = 0)
    {
        this.playerName = playerName;
        this.queryNumber = queryNumber;
    }

    public override int Code => (int)RelayOperationCode.SearchOtherPlayerOperation;
}
