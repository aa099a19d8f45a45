/*
 * Holds one log row for either direction of an operation; RequestOrResponse tells which.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A request or an answer that the server has logged.</summary>
[ProtoContract]
public class RequestAndResponseDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string OperationName { get; set; } = "";
    [ProtoMember(25)] public string RequestOrResponse { get; set; } = "";
    [ProtoMember(30)] public string RequestPlayerID { get; set; } = "";
    /// <summary>
    /// DateTime can't be null, so a row whose date was never set holds the first day of year 1.
    /// </summary>
    [ProtoMember(60)] public DateTime RequestDate { get; set; }
    [ProtoMember(70)] public int roundTripTime { get; set; }
    [ProtoMember(80)] public long handleTime { get; set; }
}
