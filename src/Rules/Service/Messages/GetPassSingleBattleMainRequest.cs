/*
 * Asks for single battle entries within a time span.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPassSingleBattleMainRequest : RequestBase
{
    [ProtoMember(30)] public DateTime startTime;
    [ProtoMember(40)] public DateTime endTime;

    public GetPassSingleBattleMainRequest() { }

    /// <summary>
    /// An omitted endTime becomes DateTime's default, the first day of year 1, since the type can't
    /// hold null.
    /// </summary>
    public GetPassSingleBattleMainRequest(DateTime startTime, DateTime endTime = default)
    {
        this.startTime = startTime;
        this.endTime = endTime;
    }

    public override int Code => (int)RelayOperationCode.GetPassSingleBattleMainOperation;
}
