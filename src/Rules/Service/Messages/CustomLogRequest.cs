/*
 * Sends up to three free texts to be logged; their meaning is left to the sender.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CustomLogRequest : RequestBase
{
    [ProtoMember(10)] public string? param1;
    [ProtoMember(20)] public string? param2;
    [ProtoMember(30)] public string? param3;

    public CustomLogRequest() { }

    /// <summary>
    /// Only the first text is required, and omitted ones stay null.
    /// </summary>
    public CustomLogRequest(string? param1, string? param2 = null, string? param3 = null)
    {
        this.param1 = param1;
        this.param2 = param2;
        this.param3 = param3;
    }

    public override int Code => (int)RelayOperationCode.CustomLogOperation;
}
