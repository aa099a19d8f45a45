/*
 * Answers Test_HourPassRequest with a result code and an hour.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_HourPassResponse : ResponseBase
{
    /// <summary>
    /// Its lower number puts it ahead of the result on the wire, though the constructor takes the
    /// result first.
    /// </summary>
    [ProtoMember(5)] public int hour;
    [ProtoMember(10)] public GameOPResultCode result;

    public Test_HourPassResponse() { }

    public Test_HourPassResponse(GameOPResultCode result, int hour = 0)
    {
        this.result = result;
        this.hour = hour;
    }

    public override int Code => (int)RelayOperationCode.Test_HourPassOperation;
}
