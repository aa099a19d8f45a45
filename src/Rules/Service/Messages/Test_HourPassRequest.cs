/*
 * Carries one int, hour, under the operation code that Test_HourPassResponse shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_HourPassRequest : RequestBase
{
    [ProtoMember(10)] public int hour;

    public Test_HourPassRequest() { }

    public Test_HourPassRequest(int hour) => this.hour = hour;

    public override int Code => (int)RelayOperationCode.Test_HourPassOperation;
}
