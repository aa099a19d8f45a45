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

    /// <summary>How long it is until the next run; empty if none is planned.</summary>
    public static string NextRunText(EUnionActivityType type)
    {
        var now = TimeControl.GetNowTime();
        var start = UnionActivityExcelManager.Instance.GetList().Where(row => row.activityType == type)
            .Select(row => row.NextStartAfter(now)).DefaultIfEmpty(DateTime.MaxValue).Min();
        return start == DateTime.MaxValue ? "" : ShoppingText("OpensIn", TimeControl.GetTimeFormatShort(start - now, showZero: false));
    }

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

    public static void OpenMenu(UnionMemberData? member)
    {
        if (member is null || Player.playerUnion?.unionDB is not { } union) return;
        var entries = SubPanelManager.Instance.GetButtons(
            member.GetSmallData(union), AddFriend, SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information);
        ClickPlayerSubPanel.Open(entries);
    }
}
