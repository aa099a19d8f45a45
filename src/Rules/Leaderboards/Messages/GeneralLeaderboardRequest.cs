/*
 * Asks for one or more general leaderboards by id, with optional lists for pages and page sizes.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GeneralLeaderboardRequest : RequestBase
{
    /// <summary>
    /// An empty list isn't written and arrives as null, so the receiver can't tell the two apart.
    /// </summary>
    [ProtoMember(1)] public List<string>? generalLeaderboardIDs;
    [ProtoMember(2)] public List<int>? pageToRequire;
    [ProtoMember(3)] public List<int>? perPageCount;

    public GeneralLeaderboardRequest() { }

    public GeneralLeaderboardRequest(List<string>? generalLeaderboardIDs, List<int>? pageToRequire = null, List<int>? perPageCount = null)
    {
        this.generalLeaderboardIDs = generalLeaderboardIDs;
        this.pageToRequire = pageToRequire;
        this.perPageCount = perPageCount;
    }

    public override int Code => (int)RelayOperationCode.GeneralLeaderboardOperation;
}
