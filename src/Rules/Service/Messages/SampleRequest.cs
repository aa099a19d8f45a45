/*
 * Carries two ints under the operation code that SampleResponse shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SampleRequest : RequestBase
{
    [ProtoMember(10)] public int NumberOne;
    [ProtoMember(20)] public int NumberTwo;

    public SampleRequest() { }

    /// <summary>
    /// A caller that gives one number sends 0 as the second.
    /// </summary>
    public SampleRequest(int numberOne, int numberTwo = 0)
    {
        NumberOne = numberOne;
        NumberTwo = numberTwo;
    }

    public override int Code => (int)RelayOperationCode.SampleOperation;
}
