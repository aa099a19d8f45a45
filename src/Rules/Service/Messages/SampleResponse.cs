/*
 * Answers SampleRequest with a result code and one int.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SampleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public int PlusResult;

    public SampleResponse() { }

    /// <summary>
    /// PlusResult is 0 when it isn't given, so only the result code tells whether that 0 means
    /// anything.
    /// </summary>
    public SampleResponse(GameOPResultCode result, int plusResult = 0)
    {
        this.result = result;
        PlusResult = plusResult;
    }

    public override int Code => (int)RelayOperationCode.SampleOperation;
}
