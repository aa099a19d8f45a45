/*
 * Returns the result of signing up or out, with the season and the player's entry if they are
 * given; both are null in a reply built from the code alone.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutSignUpResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public KnockoutSeasonDBEntity? seasonDB;
    [ProtoMember(30)] public KnockoutSignDBEntity? sign;

    public KnockoutSignUpResponse() { }

    public KnockoutSignUpResponse(GameOPResultCode result, KnockoutSeasonDBEntity? seasonDB = null, KnockoutSignDBEntity? sign = null)
    {
        this.result = result;
        this.seasonDB = seasonDB;
        this.sign = sign;
    }

    public override int Code => (int)RelayOperationCode.KnockoutSignUpOperation;
}
