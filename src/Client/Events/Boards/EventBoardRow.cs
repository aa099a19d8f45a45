using Engine;

namespace ZarnGame.Client;

/// <summary>What the rows of the single battle's and the fair fight's boards share. A click opens the player's menu.</summary>
public abstract class EventBoardRow : LeaderBoardPopupItemBase
{
    public const string Texts = "UISingleBattleLeaderBoard";

    [Part] protected Image portrait = null!;
    [Part] protected Text txtName = null!;
    [Part] protected Text txtUnionName = null!;
    [Part] protected Text txtScore = null!;
    [Part] protected Text txtRank = null!;
    [Part] protected Image rankBackground = null!;
    [Part] protected RankRewardsView rewards = null!;
    [Part] private SceneObject ownBackground = null!;
    [Part] private SceneObject otherBackground = null!;

    [NotCopied] protected LeaderBoard_ToClient_SingleData data = new();

    public static bool IsOwn(LeaderBoard_ToClient_SingleData row) =>
        row.smallPlayerData?.playerKey == Player.playerDBEntity?.PlayerKey;

    public LeaderBoard_ToClient_SingleData GetData() => data;

    /// <summary>Shows the player and the score; rank and rewards depend on the board.</summary>
    public override void SetData(LeaderBoard_ToClient_SingleData data)
    {
        this.data = data;
        var player = data.smallPlayerData;
        txtName.Content = $"{player?.tinyData?.playerName}{(data.snUserData?.SNName is { Length: > 0 } name ? $"({name})" : "")}";
        txtUnionName.Content = UnionTexts.Read(player?.unionDBEntity?.Name);
        txtUnionName.Object.Active = player?.unionDBEntity is not null;
        txtScore.Content = data.score < 0 ? Localizer.GetLocalization(Texts, "NotJoin") : $"{data.score}";
        portrait.ShowPortrait(player?.tinyData?.portraitID ?? -1);
        ShowSocialPhoto(data);
        SetIsMe(IsOwn(data));
    }

    public void SetIsMe(bool isMe)
    {
        ownBackground.Active = isMe;
        otherBackground.Active = !isMe;
    }

    public void OnClick_MemberBrief() => ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetButtons(
        data.smallPlayerData, SubMenuButtonType.AddFriend, SubMenuButtonType.Battle, SubMenuButtonType.FairBattle, SubMenuButtonType.WatchBattle,
        SubMenuButtonType.Chat, SubMenuButtonType.Information));

    /// <returns>The rank's range; <c>null</c> if it earns nothing, or if the row has no score.</returns>
    protected LeaderboardRangeExcelEntity? ShowRank(string? boardId, int rank)
    {
        var range = data.score < 0 ? null : LeaderBoardRewardManager.Instance.GetReward(boardId, rank, -1);
        txtRank.Content = rank < 1 || data.score < 0 ? Localizer.GetLocalization(Texts, "NoGlobalRank") : $"{rank}";
        rankBackground.Sprite = BoardStyles.RankIconOf(range);
        return range;
    }

    /// <summary>The photo is asked of the kit by the user's id. The row's address comes from another player, so it is never opened.</summary>
    private void ShowSocialPhoto(LeaderBoard_ToClient_SingleData row)
    {
        if (row.snUserData is not { photoURL.Length: > 0 } user) return;
        PlatformKits.Current.SocialNet?.Query($"{Uri.EscapeDataString(user.SNID)}/picture?type=square&height=128&width=128", answer =>
        {
            if (this != null && data == row && answer.Texture is { } texture) portrait.Sprite = new Sprite(texture);
        });
    }
}
