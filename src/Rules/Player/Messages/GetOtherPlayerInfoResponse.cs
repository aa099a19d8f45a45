/*
 * Returns the details that GetOtherPlayerInfoRequest asks for: a result code with the player's
 * record, last battle deck, cards and medals.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherPlayerInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public PlayerDBEntity? OtherPlayerData;
    [ProtoMember(30)] public LastBattleDeckDBEntity? OtherLastBattleDeckDBEntity;
    /// <summary>
    /// Protobuf writes nothing for an empty table, so after the transfer an empty table reads as
    /// null here.
    /// </summary>
    [ProtoMember(40)] public Dictionary<int, CardDBEntity>? OtherOwnCard;
    [ProtoMember(50)] public Dictionary<string, List<PlayerOwnedMedalDBEntity>>? OtherOwnMedal;

    public GetOtherPlayerInfoResponse() { }

    /// <summary>
    /// Only the result is required, so a failure can be reported with the code alone; the other
    /// fields then stay null.
    /// </summary>
    public GetOtherPlayerInfoResponse(
        GameOPResultCode result,
        PlayerDBEntity? otherPlayerData = null,
        LastBattleDeckDBEntity? otherLastBattleDeckDBEntity = null,
        Dictionary<int, CardDBEntity>? otherOwnCard = null,
        Dictionary<string, List<PlayerOwnedMedalDBEntity>>? otherOwnMedal = null)
    {
        Result = result;
        OtherPlayerData = otherPlayerData;
        OtherLastBattleDeckDBEntity = otherLastBattleDeckDBEntity;
        OtherOwnCard = otherOwnCard;
        OtherOwnMedal = otherOwnMedal;
    }

    public override int Code => (int)RelayOperationCode.GetOtherPlayerInfoOperation;
}
