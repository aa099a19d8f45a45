/*
 * Asks for the mail of a list of players, with a start and an end time.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPlayersMailRequest : RequestBase
{
    [ProtoMember(20)] public List<string>? playerKeys;
    [ProtoMember(30)] public DateTime startTime;
    [ProtoMember(40)] public DateTime endTime;

    public GetPlayersMailRequest() { }

    /// <summary>
    /// Times left out become DateTime.MinValue rather than null, so a receiver can't tell them from
    /// that value given on purpose.
    /// </summary>
    public GetPlayersMailRequest(List<string>? playerKeys, DateTime startTime = default, DateTime endTime = default)
    {
        this.playerKeys = playerKeys;
        this.startTime = startTime;
        this.endTime = endTime;
    }

    public override int Code => (int)RelayOperationCode.GetPlayersMailOperation;
}
