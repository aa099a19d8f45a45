/*
 * Asks for a match with the player's input data and three values about an ad, under the operation
 * code of StartMatchmakingResponse.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class StartMatchmakingRequest : RequestBase
{
    [ProtoMember(10)] public ZezMM_PlayerInputData? mmInputData;
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;
    [ProtoMember(50)] public bool needAd;

    public StartMatchmakingRequest() { }

    /// <summary>
    /// Builds the input data from a deck and a game mode, and leaves adKey at 0 and both ad flags
    /// false.
    /// </summary>
    public StartMatchmakingRequest(int deckIndex, EGameMode gameMode, List<string>? otherParams = null) =>
        mmInputData = new ZezMM_PlayerInputData(null, gameMode, deckIndex, otherParams);

    public StartMatchmakingRequest(ZezMM_PlayerInputData mmInputData, bool needAd = false, int adKey = 0, bool isRewarded = false) =>
        (this.mmInputData, this.needAd, this.adKey, this.isRewarded) = (mmInputData, needAd, adKey, isRewarded);

    public override int Code => (int)RelayOperationCode.StartMatchmakingOperation;
}
