namespace ZarnGame.Server;

/// <summary>The boards of one <see cref="ELeaderBoardType"/>. A feature derives from this class to answer their <see cref="GetLeaderBoardRequest"/>.</summary>
public abstract class QueriedBoard : ServerService
{
    public const int MostRows = 100;

    public abstract ELeaderBoardType Type { get; }

    /// <summary>Other targets are refused before <see cref="Answer"/> is called.</summary>
    public virtual IReadOnlyList<ELeaderBoardTarget> Targets => [ELeaderBoardTarget.TopPlayers];

    /// <summary>The start index that means the first row.</summary>
    protected virtual int FirstIndex => 1;

    /// <summary>The first thing that has to be made before the board can be filled.</summary>
    public virtual Preparation? Missing(GetLeaderBoardRequest request) => null;

    /// <summary>Finds the board that the request names and calls <see cref="Fill"/>. The response has its target and an own row without a score.</summary>
    public abstract GameOPResultCode Answer(GetLeaderBoardRequest request, GetLeaderBoardResponse response, Account sender);

    /// <summary>Fills in the requested window, the own row and the count. The targets for a union, friends and oneself leave out everybody else.</summary>
    /// <param name="rowOf">Makes a row with the item's score and what else the board has. Ranks and player are added here.</param>
    protected GameOPResultCode Fill<T, S>(
        GetLeaderBoardRequest request,
        GetLeaderBoardResponse response,
        Account sender,
        LeaderBoardContainerBase<T, string, S> board,
        Func<T, LeaderBoard_ToClient_SingleData> rowOf)
        where T : LeaderBoardItemBase<string, S>
        where S : IComparable
    {
        var own = board.GetContentAndFillRank(sender.Key);
        List<T> items = GroupOf(request.boardTarget, sender) is { } keys
            ? [.. board.GetContentAllowNullByPlayerKeys([.. keys, sender.Key]).Values.OfType<T>().Order()]
            : [.. board.GetContentStartFrom(0, board.GetInRankItemCount())];

        var count = request.itemCount == -1 ? MostRows : Math.Clamp(request.itemCount, 0, MostRows);
        response.list = [.. items.Skip(Math.Max(request.startIndex, FirstIndex) - FirstIndex).Take(count).Select(Row)];
        response.totalTreeCount = items.Count;
        if (own != null) response.myData = Row(own);
        return GameOPResultCode.Success;

        LeaderBoard_ToClient_SingleData Row(T item)
        {
            var row = rowOf(item);
            var firstWithScore = items.FindIndex(other => other.score.CompareTo(item.score) == 0);
            row.globalRank = item.rank;
            row.localRank = firstWithScore < 0 ? item.rank : firstWithScore + 1;
            row.smallPlayerData = Accounts.SmallDataOf(item.key);
            return row;
        }
    }

    /// <summary>The other players whom the target lists; <c>null</c> for everybody.</summary>
    protected virtual IEnumerable<string>? GroupOf(ELeaderBoardTarget target, Account sender) => target switch
    {
        ELeaderBoardTarget.Guild => Accounts.PlayerDataOf(sender).playerUnion?.unionMembers.Keys.ToList() ?? [],
        ELeaderBoardTarget.InGameFriends or ELeaderBoardTarget.SocialNetFriends => Get<Friendships>().Of(sender.Key),
        ELeaderBoardTarget.Self => [],
        _ => null,
    };
}
