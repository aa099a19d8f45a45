using Engine;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>Texts, pictures and menus that the screens of both union activities share.</summary>
internal static class ActivityViews
{
    public const float MessageTime = 1.5f;

    private const string BoardCategory = "UISingleBattleLeaderBoard";
    private const int HintPriority = 10;

    public static string NoRank => Localizer.GetLocalization(BoardCategory, "NoGlobalRank");

    /// <summary>The current run as far as this client knows; <c>null</c> before the first one.</summary>
    public static UnionActivityDBEntity? RunOf(EUnionActivityType type) => Player.currentUnionActivity.GetValueOrDefault(type);

    public static string ShoppingText(string id, params object[] values) => string.Format(Localizer.GetLocalization("UIGuildShoppingEvent", id), values);

    public static string ScoreText(long score) => score < 0 ? Localizer.GetLocalization(BoardCategory, "NotJoin") : $"{score}";

    public static string RankText(int rank) => rank < 1 ? NoRank : $"{rank}";

    /// <summary>What has begun by this time has begun on the server, too, whose clock may be a moment behind.</summary>
    public static DateTime SurelyPast => TimeControl.GetNowTime() - TimeSpan.FromSeconds(1);

    /// <summary>When the next run begins, of one activity or of any; <see cref="DateTime.MaxValue"/> if none is planned.</summary>
    public static DateTime NextStart(EUnionActivityType type = EUnionActivityType.Any) => UnionActivityExcelManager.Instance.GetList()
        .Where(row => type == EUnionActivityType.Any || row.activityType == type)
        .Select(static row => row.NextStartAfter(SurelyPast)).DefaultIfEmpty(DateTime.MaxValue).Min();

    /// <summary>How long it is until the next run; empty if none is planned.</summary>
    public static string NextRunText(EUnionActivityType type) => NextStart(type) is var start && start == DateTime.MaxValue
        ? ""
        : ShoppingText("OpensIn", TimeControl.GetTimeFormatShort(start - TimeControl.GetNowTime(), showZero: false));

    /// <summary>Counts down through a run's phases. Once its results stand, a looping activity counts down to its next run instead.</summary>
    public static void Follow(this CountDownClockUI clock, UnionActivityDBEntity run)
    {
        clock.SetActivity(run);
        clock.SetDelegate(
            _ => TimeControl.GetNowTime() > run.EndOfCloseTime && run.IsActivityLooping(TimeControl.GetNowTime()), () => NextRunText(run.activityType));
    }

    public static LeaderboardRangeExcelEntity? RangeOf(string? boardId, int rank) => LeaderBoardRewardManager.Instance.GetReward(boardId, rank, -1);

    public static LeaderboardRangeExcelEntity? ShoppingRangeOf(string activityExcelId, int rank) =>
        RangeOf(UnionActivityExcelManager.Instance.GetDataByID(activityExcelId)?.leaderboardId, rank);

    /// <summary>The hint of a tab that has one thing to do, or none.</summary>
    public static (bool IsShown, string Text, Sprite? Sprite, int Priority) Hint(bool isShown) =>
        isShown ? (true, "1", StaticDataGetter.FindAsset<Sprite>("Sprite/HintImage/", "RedHintCircle"), HintPriority) : (false, "", null, 0);

    /// <summary>Puts a divider below the first rows of a list, or hides it if no row would follow it.</summary>
    public static void PlaceDivider(Transform divider, IReadOnlyList<Component> rows, int above, int shown)
    {
        divider.Object.Active = above < shown;
        divider.SetAsLastSibling();
        if (above < shown) divider.SiblingIndex = rows[above].Transform.SiblingIndex;
    }

    public static bool IsMe(UnionMemberData member) => UnionUIHelper.Instance.IsSelf(member.memberDBEntity?.MemberKey);

    public static string NameOf(UnionMemberData member) => IsMe(member) ? Player.playerDBEntity!.AccountName : member.memberTinyData?.playerName ?? "";

    public static string TitleOf(UnionMemberData member) => member.memberDBEntity?.Title.GetLocalization() ?? "";

    /// <param name="shown">The member as their row shows them. What they do may have changed since.</param>
    public static void OpenMenu(UnionMemberData? shown)
    {
        if (UnionUIHelper.Instance.GetUnionMemberData(shown?.memberDBEntity?.MemberKey ?? "") is not { } member) return;
        var entries = SubPanelManager.Instance.GetButtons(
            member.GetSmallData(Player.playerUnion!.unionDB!), AddFriend, SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information);
        ClickPlayerSubPanel.Open(entries);
    }
}
