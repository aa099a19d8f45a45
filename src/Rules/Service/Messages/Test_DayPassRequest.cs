/*
 * Carries one int, day, under the operation code that Test_DayPassResponse shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_DayPassRequest : RequestBase
{
    [ProtoMember(10)] public int day;

    public Test_DayPassRequest() { }

    public Test_DayPassRequest(int day) => this.day = day;

    public override int Code => (int)RelayOperationCode.Test_DayPassOperation;
}
