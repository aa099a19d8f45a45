/*
 * Answers a GeneralLeaderboardRequest, sharing its operation code, with a result code and the
 * pages by string key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GeneralLeaderboardResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    /// <summary>
    /// An empty dictionary isn't written and arrives as null, so check for null whatever the result
    /// code.
    /// </summary>
    [ProtoMember(2)] public Dictionary<string, GeneralLeaderboardData>? leaderboardData;

    public GeneralLeaderboardResponse() { }

    public GeneralLeaderboardResponse(GameOPResultCode resultCode, Dictionary<string, GeneralLeaderboardData>? leaderboardData = null)
    {
        this.resultCode = resultCode;
        this.leaderboardData = leaderboardData;
    }

    public override int Code => (int)RelayOperationCode.GeneralLeaderboardOperation;
}
