/*
 * Answers Test_DayPassRequest with a result code and the diamonds gained.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_DayPassResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public int diamondGain;

    public Test_DayPassResponse() { }

    /// <summary>
    /// The gain is 0 when it isn't given, so 0 doesn't tell a failure from no gain.
    /// </summary>
    public Test_DayPassResponse(GameOPResultCode result, int diamondGain = 0)
    {
        this.result = result;
        this.diamondGain = diamondGain;
    }

    public override int Code => (int)RelayOperationCode.Test_DayPassOperation;
}
