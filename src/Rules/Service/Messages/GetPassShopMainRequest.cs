/*
 * Asks for shop entries within a time span, optionally limited to certain shop ids.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPassShopMainRequest : RequestBase
{
    [ProtoMember(30)] public DateTime startTime;
    [ProtoMember(40)] public DateTime endTime;
    [ProtoMember(50)] public List<string>? allowShopId;

    public GetPassShopMainRequest() { }

    /// <summary>
    /// An omitted endTime is DateTime's default, the first day of year 1, not null.
    /// </summary>
    public GetPassShopMainRequest(DateTime startTime, DateTime endTime = default, List<string>? allowShopId = null)
    {
        this.startTime = startTime;
        this.endTime = endTime;
        this.allowShopId = allowShopId;
    }

    public override int Code => (int)RelayOperationCode.GetPassShopMainOperation;
}
