/*
 * Asks to sign up for a run or to withdraw from it; leaving out isSignIn means false, which is
 * signing out.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutSignUpRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;
    [ProtoMember(20)] public bool isSignIn;

    public KnockoutSignUpRequest() { }

    public KnockoutSignUpRequest(int seasonKey, bool isSignIn = false)
    {
        this.seasonKey = seasonKey;
        this.isSignIn = isSignIn;
    }

    public override int Code => (int)RelayOperationCode.KnockoutSignUpOperation;
}
