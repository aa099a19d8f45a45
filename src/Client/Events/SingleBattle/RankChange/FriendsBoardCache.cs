namespace ZarnGame.Client;

/// <summary>The board of the social network's friends as this device last showed it, to notice when the player's place has changed.</summary>
public static class FriendsBoardCache
{
    /// <summary>The player's rank among friends as last seen; <c>null</c> if that was in another run, or never.</summary>
    public static int? OwnRank => ClientDataController.Instance.clientLocalData.SNLeaderBoardData is { selfData: { } own } cache
        && cache.singleBattleDBEntityKey == RunKey ? own.localRank : null;

    private static int RunKey => Player.SingleBattle_Current
        ?.GetValueOrDefault(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID)?.key ?? -1;

    public static void Store(GetLeaderBoardResponse board) =>
        ClientDataController.Instance.clientLocalData.SNLeaderBoardData = new(RunKey, board.list, board.myData);

    public static void AskForBoard(Action<GetLeaderBoardResponse> onAnswer) =>
        new GetLeaderBoardRequestAndResponseHandler(ELeaderBoardType.SingleBattle, ELeaderBoardTarget.SocialNetFriends, null, RunKey, 0, -1, false, onAnswer)
            .Send();
}
