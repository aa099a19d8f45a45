/*
 * Returns the tournament as one player sees it, or just a result code when there is nothing to
 * show.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetKnockoutDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public int seasonKey;
    [ProtoMember(30)] public KnockoutForClientData? clientData;

    public GetKnockoutDataResponse() { }

    /// <summary>
    /// With only a code given, seasonKey is 0 and clientData null, so readers must check clientData
    /// before use.
    /// </summary>
    public GetKnockoutDataResponse(GameOPResultCode resultCode, int seasonKey = 0, KnockoutForClientData? clientData = null)
    {
        this.resultCode = resultCode;
        this.seasonKey = seasonKey;
        this.clientData = clientData;
    }

    public override int Code => (int)RelayOperationCode.GetKnockoutDataOperation;
}
