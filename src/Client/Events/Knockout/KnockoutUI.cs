using Engine;

namespace ZarnGame.Client;

/// <summary>What all screens of the tournament need.</summary>
public static class KnockoutUI
{
    public const string Category = "KOUICategory";
    private const float MessageSeconds = 1.5f;

    public static string OwnKey => Player.playerDBEntity?.PlayerKey ?? "";

    /// <summary>The player's knockout data; <c>null</c> unless it has a season.</summary>
    public static KnockoutForClientData? Held => Player.knockoutData is { seasonData: not null } data ? data : null;

    public static DateTime Now => TimeControl.GetNowTime();

    public static KnockoutNextMatch? NextMatch => Held?.GetNextMatch(OwnKey, Now);

    public static string TextOf(string id, params object[] values) => Localizer.GetTextOrName(Category, id, values);

    public static string DateText(DateTime time) => StaticTimeStringConvertor.ToSimple_MonthToMinute(time);

    public static void ShowMessage(string id) => Screens.ShowLifeTimeMessage(TextOf(id), MessageSeconds);

    public static void ShowResult(GameOPResultCode code) => Screens.ShowErrorMessage(code, MessageSeconds);

    /// <summary>Fetches the current season into <see cref="Held"/>, without a message if that fails.</summary>
    public static void Reload(Action<GetKnockoutDataResponse>? then = null) =>
        new GetKnockoutDataRequestAndResponseHandler(Held?.seasonData!.key ?? -1, displayError: false, then).Send();

    /// <summary>Opens the way into the player's match. It leads back to the bracket.</summary>
    public static void GoToMatch(KnockoutFightDBEntity own)
    {
        Screens.ShowPanel<Knockout_SchedulePanel>();
        Screens.ShowPanel<Knockout_FightPanel>().SetData(own, Held!);
    }

    public static SmallPlayerData? PlayerOf(this KnockoutDataBase data, string? playerKey) => data.GetParticipateDataByKey(playerKey ?? "")?.smallData;

    /// <summary>The match's round, with its number unless it is the final.</summary>
    public static string? TitleOf(this KnockoutForClientData data, KnockoutFightDBEntity fight) => data.GetTierExcel(fight.tier) is not { } row ? null
        : row.FinalRank > 1 && fight.tier != data.getMaxFight()?.tier ? $"{row.GetTitle()} {TextOf("BattleIndex", fight.gameIndex + 1)}"
        : row.GetTitle();

    /// <summary>What the winner of a match reads: when the next round starts, or that the cup is theirs.</summary>
    public static string TextWhenThrough(this KnockoutForClientData data, int tier) => data.GetTimeRule(EKnockoutFunction.Fight, tier + 1) is { } next
        ? TextOf("Result_Through", data.GetTitle(next), TimeStringConvertor.DateTimeToFormat_HH_mm(next.startTime))
        : TextOf("Result_Champion");

    public static void ShowPlayer(SmallPlayerData player, Image portrait, Text name, Text? union = null)
    {
        portrait.ShowPortrait(player.tinyData?.portraitID ?? -1);
        name.Content = player.tinyData?.playerName ?? "";
        if (union != null)
        {
            union.Content = UnionTexts.Read(player.unionDBEntity?.Name);
            union.Object.Active = player.unionDBEntity is not null;
        }
    }

    public static void OpenPlayerMenu(SmallPlayerData? player)
    {
        if (player is null) return;
        ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetButtons(player, SubMenuButtonType.AddFriend, SubMenuButtonType.Information));
    }

    /// <summary>The board of the fair fight that qualifies for the season; <c>null</c> if none is linked.</summary>
    public static string? QualifyingBoardOf(KnockoutSeasonDBEntity season) =>
        PvPFairFightDetailExcelManager.Instance.GetDataByID(season.connectFairFightEventID)?.winTimeLeaderBoardID;
}
